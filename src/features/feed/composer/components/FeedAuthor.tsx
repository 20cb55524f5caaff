import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ArrowDropDown } from '@/design-system/icons/ArrowDropDown'
import { Group } from '@/design-system/icons/Group'
import { Public } from '@/design-system/icons/Public'
import { Avatar } from '@/design-system/layout/Avatar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { useController } from '../model/createComposer'

/** The author and the destination of the post. */
export const FeedAuthor = observer(function FeedAuthor({ canChoose }: { canChoose: boolean }) {
  const { profile } = useStores().userStore
  const { state, showDestinationSelections } = useController()
  const { type, data } = state.destination
  // Disabled while the mention list is open, to prevent accidental presses.
  const isEnabled = canChoose && state.mentionUserList.length === 0
  const Icon = type === 'Public' ? Public : Group
  return (
    <View style={styles.row}>
      <Avatar size={48} source={{ uri: profile?.avatar }} />
      <View style={styles.column}>
        <BaseText variant="subtitle1" fontStyle="medium" numberOfLines={1}>
          {profile?.displayName}
        </BaseText>
        <Touchable
          hitSlop={8}
          testID="destination"
          disabled={!isEnabled}
          style={[styles.chip, !isEnabled && styles.fixed]}
          onPress={showDestinationSelections}
        >
          <Icon width={14} color={Colors.grey_05} />
          {type === 'Group' && data.name ? (
            <BaseText textColor={Colors.grey_05} numberOfLines={1} style={styles.name}>
              {data.name}
            </BaseText>
          ) : (
            <BaseText
              textColor={Colors.grey_05}
              multilangKey={type === 'Public' ? 'orvex.post.myWall' : 'orvex.post.group'}
            />
          )}
          <ArrowDropDown width={8} color={Colors.grey_05} />
        </Touchable>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    marginTop: Spacing.L,
    marginBottom: Spacing.XS,
    marginHorizontal: Spacing.L,
  },
  column: { flex: 1, alignItems: 'flex-start', gap: Spacing.XXS },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    maxWidth: '100%',
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderWidth: 0.5,
    borderRadius: 2,
    borderColor: Colors.grey_10,
  },
  fixed: { backgroundColor: Colors.grey_01 },
  name: { flexShrink: 1 },
})
