import { isMissing } from '@/foundation/http/isMissing'
import { isRefused } from '@/foundation/http/isRefused'
import { queryClient } from '@/foundation/query/queryClient'
import { showSnackBar } from '@/overlays/hosts/calls'
import { changeMemberCount, groupQueryKeys } from '../queries/groupQueryKeys'
import { GroupServices } from '../services/GroupServices'
import { roleInGroup } from '../services/roleInGroup'
import type { GroupMember, GroupRoleKey } from './GroupRecord'
import {
  addMembers,
  dropMember,
  type MemberTab,
  moveMember,
  nextMemberPage,
  roleCode,
  TAB_OPTIONS,
} from './memberTabs'
import type { RoleAction } from './roleActions'

type State = {
  tabs: MemberTab[]
  /** The current search text. A tab that was loaded for another text is out of date. */
  search: string
  /** The search text of each role's last request, if it failed. */
  failures: Partial<Record<GroupRoleKey, string>>
}

/** The members of a group by role. Each visit to the screen creates its own store. */
export function createGroupMembers(groupId: string) {
  let state: State = { tabs: TAB_OPTIONS, search: '', failures: {} }
  const listeners = new Set<() => void>()
  /** The latest request of each role. Responses to older requests are ignored. */
  const requests: Partial<Record<GroupRoleKey, { page: number }>> = {}

  const change = (fields: Partial<State>) => {
    state = { ...state, ...fields }
    for (const listener of listeners) listener()
  }
  const tabOf = (role: GroupRoleKey) => state.tabs.find(({ key }) => key === role)!

  async function load(role: GroupRoleKey, page = 0) {
    const request = { page }
    requests[role] = request
    const { search } = state
    const isWanted = () => requests[role] === request && state.search === search
    change({ failures: { ...state.failures, [role]: undefined } })
    try {
      const answer = await GroupServices.getGroupMembers({ groupId, searchKey: search, roleId: role, page })
      if (isWanted()) change({ tabs: addMembers(state.tabs, role, { ...answer, page, search }) })
    } catch {
      if (isWanted()) change({ failures: { ...state.failures, [role]: search } })
    }
    if (requests[role] === request) delete requests[role]
  }

  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },

    /** Sets the search text and loads the members of the role if they are not yet loaded for this text. */
    async show(role: GroupRoleKey, search: string) {
      if (search !== state.search) change({ search })
      if (tabOf(role).search !== search) await load(role)
    },
    refresh: (role: GroupRoleKey) => load(role),
    async loadMore(role: GroupRoleKey) {
      const tab = tabOf(role)
      const isFree = !requests[role] && tab.search === state.search
      if (isFree && tab.hasNextPage && tab.members.length > 0) await load(role, nextMemberPage(tab))
    },

    /** Changes a member's role or removes the member, and shows the result in the snack bar. */
    async act(role: GroupRoleKey, member: GroupMember, { moveTo }: RoleAction, successText: string) {
      const { userId, domain } = member
      try {
        if (moveTo) await GroupServices.changeRoleMember({ groupId, userId, roleReq: roleCode(moveTo) })
        else await GroupServices.removeMember({ groupId, domain })
      } catch (error) {
        if (isRefused(error) && !isMissing(error)) {
          return showSnackBar({ txMessage: 'orvex.group.youDontHavePermissionToRemoveThisMember' })
        }
        // The server may have made the change although its response was lost, or another administrator may
        // have removed the member.
        const isDone = (await roleInGroup(groupId, member).catch(() => role)) === moveTo
        if (isDone) change({ tabs: dropMember(state.tabs, role, domain) })
        showSnackBar(isDone ? { message: successText } : { txMessage: 'general.somethingWentWrong' })
        // The lists and the group may have been loaded before or after the change, so load them again.
        const { queryKey } = groupQueryKeys.detail(groupId)
        if (!moveTo) void queryClient.invalidateQueries({ queryKey, exact: true })
        await Promise.all([load(role), moveTo && load(moveTo)])
        return
      }
      if (!moveTo) changeMemberCount(groupId, -1)
      const { tabs } = state
      change({ tabs: moveTo ? moveMember(tabs, role, moveTo, member) : dropMember(tabs, role, domain) })
      showSnackBar({ message: successText })
      // Requests sent before the change may return the member's old role, so send them again.
      for (const touched of [role, moveTo]) {
        const waiting = touched && requests[touched]
        if (waiting) void load(touched, waiting.page && nextMemberPage(tabOf(touched)))
      }
    },
  }
}
