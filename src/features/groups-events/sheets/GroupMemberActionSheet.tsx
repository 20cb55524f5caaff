import { ScrollView } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { hideBottomSheet, showActionSheet } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import type { GroupRoleKey } from '../model/GroupRecord'
import { ROLE_ACTION, type RoleAction } from '../model/roleActions'

export type GroupMemberActionSheetProps = {
  /** The role the person has now. */
  role: GroupRoleKey
  displayName: string
  userId: string
  triggerAction: (userId: string, action: RoleAction, successText: string) => void
}

/** What an administrator can do with a member; each choice is confirmed first. */
export function GroupMemberActionSheet(props: GroupMemberActionSheetProps) {
  const { role, displayName, userId, triggerAction } = props
  const { bottom } = useCustomInset()
  const choose = (action: RoleAction) => {
    hideBottomSheet()
    const confirm = () =>
      showActionSheet({
        txMessage: action.confirmMessage,
        tOptionMessage: { displayName },
        txLabelConfirm: 'general.yesImSure',
        onConfirm: () => triggerAction(userId, action, translate(action.successMessage, { displayName })),
      })
    void runAfterInteractions(confirm)
  }
  return (
    <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: bottom }}>
      {ROLE_ACTION[role].map((action, index) => (
        <Touchable
          key={action.name}
          style={[styles.row, index > 0 && styles.line]}
          onPress={() => choose(action)}
        >
          <BaseText variant="subtitle2" multilangKey={action.name} />
        </Touchable>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  row: { padding: Spacing.L },
  line: { borderTopWidth: 1, borderTopColor: Colors.grey_10 },
})
