import type { GroupRoleKey } from './GroupRecord'

const toAdmin = {
  name: 'orvex.group.addAsAdminPermission',
  confirmMessage: 'orvex.group.areYouSureWantToAddDisplayNameAsAnAdminThisGroup',
  successMessage: 'orvex.group.youAreAddDisplayNameToBeAnAdminOfThisGroup',
  moveTo: 'ADMIN',
} as const
const toExpert = {
  name: 'orvex.group.addAsGroupExpert',
  confirmMessage: 'orvex.group.areYouSureWantToAddUserAsExpertThisGroup',
  successMessage: 'orvex.group.youAreAddUserToBeAExpertOfThisGroup',
  moveTo: 'EXPERT',
} as const
const removeAdmin = {
  name: 'orvex.group.removeAdminPermission',
  confirmMessage: 'orvex.group.areYouSureWantToRemoveDisplayNameAsAnAdmin',
  successMessage: 'orvex.group.youAreRemovedDisplayNameAsAnAdmin',
  moveTo: 'MEMBER',
} as const
const removeExpert = {
  name: 'orvex.group.removeGroupExpert',
  confirmMessage: 'orvex.group.areYouSureWantToRemoveDisplayNameAsAnExpert',
  successMessage: 'orvex.group.youAreRemovedDisplayNameAsAGroupExpert',
  moveTo: 'MEMBER',
} as const
const remove = {
  name: 'orvex.group.removeFromGroup',
  confirmMessage: 'orvex.group.areYouSureWantToRemoveDisplayNameFromTheGroup',
  successMessage: 'orvex.group.displayNameHasBeenRemovedFromTheGroup',
  /** Undefined removes the member from the group. */
  moveTo: undefined,
} as const

export type RoleAction =
  typeof toAdmin | typeof toExpert | typeof removeAdmin | typeof removeExpert | typeof remove

/** The actions an administrator can take on a member, by the member's current role. */
export const ROLE_ACTION: Record<GroupRoleKey, RoleAction[]> = {
  ADMIN: [toExpert, removeAdmin, remove],
  EXPERT: [toAdmin, removeExpert, remove],
  MEMBER: [toAdmin, toExpert, remove],
}
