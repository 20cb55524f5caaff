import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LeaveGroupIcon } from '@/design-system/icons/LeaveGroupIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'

export type GroupMoreActionsSheetProps = { onLeaveGroup: () => void }

/** What a member can do about the membership. */
export function GroupMoreActionsSheet({ onLeaveGroup }: GroupMoreActionsSheetProps) {
  const { bottom } = useCustomInset()
  const leave = () => {
    hideBottomSheet()
    void runAfterInteractions(onLeaveGroup)
  }
  return (
    <View style={[styles.frame, { paddingBottom: Math.max(bottom, Spacing.L) }]}>
      <Touchable testID="leave-group" style={styles.row} onPress={leave}>
        <View style={styles.circle}>
          <LeaveGroupIcon />
        </View>
        <BaseText variant="subtitle2" fontStyle="medium" multilangKey="orvex.group.leaveGroup" />
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { paddingTop: Spacing.L, paddingHorizontal: Spacing.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.grey_01,
  },
})
