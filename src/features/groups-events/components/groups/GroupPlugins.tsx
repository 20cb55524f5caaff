import { ScrollView } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { aboutOf } from '../../model/aboutOf'
import type { GroupRecord } from '../../model/GroupRecord'
import { groupHeaderSizes } from './groupHeaderSizes'

/** The buttons that open the group's other screens. */
export function GroupPlugins({ group }: { group: GroupRecord }) {
  const language = useLanguage()
  const { id: groupId, name: groupName = '', roleId } = group
  const named = (pluginName: string) => ({ groupId, groupName, pluginName })

  const plugins = [
    ...(aboutOf(group, language)
      ? [{ label: translate('orvex.group.about'), open: () => navigate('groupAbout', { id: groupId }) }]
      : []),
    { label: translate('orvex.tabs.events'), open: (label: string) => navigate('groupEvent', named(label)) },
    {
      label: translate('orvex.group.topic'),
      open: (label: string) => navigate('groupHashtag', named(label)),
    },
    {
      label: translate('orvex.group.members'),
      open: (label: string) => navigate('groupMember', { ...named(label), roleId }),
    },
  ]
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {plugins.map(({ label, open }) => (
        <Touchable
          key={label}
          testID="group-plugin"
          hitSlop={REACH}
          style={styles.chip}
          onPress={() => groupId && open(label)}
        >
          <BaseText style={styles.label}>{label}</BaseText>
        </Touchable>
      ))}
    </ScrollView>
  )
}

const REACH = 4

const styles = StyleSheet.create({
  // The ScrollView clips the `hitSlop` of its buttons, so padding makes room for it.
  strip: { zIndex: 1, flexGrow: 0, marginVertical: -REACH },
  content: { gap: Spacing.XS, paddingVertical: REACH, paddingHorizontal: Spacing.L },
  chip: {
    minHeight: groupHeaderSizes.chip,
    justifyContent: 'center',
    paddingHorizontal: Spacing.L,
    borderRadius: 40,
    backgroundColor: Colors.white_04,
  },
  label: { fontSize: FontSize.MS, lineHeight: 20 },
})
