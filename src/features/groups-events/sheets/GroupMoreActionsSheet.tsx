import { View } from 'react-native'
import { LeaveGroupIcon } from '@/design-system/icons/LeaveGroupIcon'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { ActionRows } from '@/overlays/sheets/ActionRows'

export type GroupMoreActionsSheetProps = { onLeaveGroup: () => void }

/** The actions of a member on their own membership. */
export function GroupMoreActionsSheet({ onLeaveGroup }: GroupMoreActionsSheetProps) {
  const picture = (
    <View style={styles.circle}>
      <LeaveGroupIcon />
    </View>
  )
  return (
    <ActionRows
      rows={[{ testID: 'leave-group', picture, label: 'orvex.group.leaveGroup', onPress: onLeaveGroup }]}
    />
  )
}

const styles = StyleSheet.create({
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.grey_01,
  },
})
