import { View } from 'react-native'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { ProjectTile } from './ProjectTile'

type Props = { Icon: IconComponent; title?: TextKey; text: TextKey }

/** An empty state that explains what would be listed here. */
export function ProjectEmpty({ Icon, title, text }: Props) {
  const { primary } = useTheme()
  return (
    <View style={styles.root}>
      <ProjectTile size={56}>
        <Icon width={28} height={28} color={primary} />
      </ProjectTile>
      <View style={styles.texts}>
        {title ? (
          <BaseText variant="h4" fontStyle="semi-bold" multilangKey={title} style={styles.text} />
        ) : null}
        <BaseText variant="subtitle2" textColor={Colors.grey_05} multilangKey={text} style={styles.text} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  root: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.L,
    paddingVertical: Spacing.XXXL,
    paddingHorizontal: Spacing.XXXL,
  },
  texts: { gap: Spacing.XS },
  text: { textAlign: 'center' },
})
