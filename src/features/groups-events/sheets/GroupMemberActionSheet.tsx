import { translate } from '@/design-system/text/translate'
import { showActionSheet } from '@/overlays/hosts/calls'
import { ActionRows } from '@/overlays/sheets/ActionRows'
import type { GroupRoleKey } from '../model/GroupRecord'
import { ROLE_ACTION, type RoleAction } from '../model/roleActions'

export type GroupMemberActionSheetProps = {
  /** The member's current role. */
  role: GroupRoleKey
  displayName: string
  userId: string
  triggerAction: (userId: string, action: RoleAction, successText: string) => void
}

/** The actions of an administrator on a member. Each asks for confirmation first. */
export function GroupMemberActionSheet(props: GroupMemberActionSheetProps) {
  const { role, displayName, userId, triggerAction } = props
  const confirm = (action: RoleAction) => () =>
    showActionSheet({
      txMessage: action.confirmMessage,
      tOptionMessage: { displayName },
      txLabelConfirm: 'general.yesImSure',
      onConfirm: () => triggerAction(userId, action, translate(action.successMessage, { displayName })),
    })
  return (
    <ActionRows
      isLined
      rows={ROLE_ACTION[role].map((action) => ({ label: action.name, onPress: confirm(action) }))}
    />
  )
}
