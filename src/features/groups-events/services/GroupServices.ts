import { LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { HtmlHelper } from '@/foundation/helpers/HtmlHelper'
import { orElse } from '@/foundation/helpers/orElse'
import type { ApiAnswer } from '@/foundation/http/apiClient'
import { GoneError } from '@/foundation/http/isMissing'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import { GroupApi, type GroupSearch, type MemberParams, type RoleChange } from '../api/GroupApi'
import type { ServerGroup } from '../api/serverRecords'
import type { GroupMember, GroupRecord } from '../model/GroupRecord'
import { askGroups, listIn, NO_POSTS } from './askGroups'

const orNone = orElse([])

/** The description by language. Languages without one use that of the group's priority language, or any. */
function aboutByLanguage({ multiLanguageData, priorityLanguage }: ServerGroup) {
  const aboutIn = (serverCode: string) => multiLanguageData?.[serverCode]?.about
  const written = Object.values(multiLanguageData ?? {}).find((texts) => texts?.about)?.about
  return Object.fromEntries(
    LANGUAGE_LIST_WITH_PRIORITY.map((code) => {
      const about = aboutIn(LanguageHelper.encodeLang(code)) || aboutIn(priorityLanguage || 'en') || written
      return [code, { about: about ? HtmlHelper.convertEmbedToIframe(String(about)) : undefined }]
    }),
  ) as GroupRecord['multilangContent']
}

/** The server responds with the number 1 on success and with another value on failure. */
const isDone = async (call: Promise<ApiAnswer<unknown>>) => (await call).data === 1

/**
 * Requests about groups. If they fail, `searchGroup` returns undefined and the other lists are empty, while
 * the functions of the same name in `askGroups` throw. The functions for the detail, the members and all
 * changes to a group throw too.
 */
export const GroupServices = {
  getUpComingEvent: orNone(askGroups.getUpComingEvent),
  getPastEvent: orNone(askGroups.getPastEvent),
  getJoinedGroups: orNone(askGroups.getJoinedGroups),
  getPostableGroupList: orNone(askGroups.getPostableGroupList),
  getHastagList: orElse({ data: [], total: 0 })(askGroups.getHastagList),
  getFeedsInGroup: orElse(NO_POSTS)(askGroups.getFeedsInGroup),
  getFeedsInUserWall: orElse({ ...NO_POSTS, isConnectedOwnWall: false })(askGroups.getFeedsInUserWall),

  searchGroup: orElse(undefined)(async ({ keyword, offset, limit }: GroupSearch) => {
    const { groups, totalGroup } = (await GroupApi.searchGroup({ keyword, offset, limit })).data
    return {
      data: listIn(groups, totalGroup).flatMap((entry) => entry?.group ?? []),
      currentPage: Math.ceil(offset / limit),
      total: totalGroup,
    }
  }),

  async getGroupDetail(groupId: string): Promise<GroupRecord> {
    const { group, listAdmin, createdProfile, currentUserRole } = (await GroupApi.getGroupDetail(groupId))
      .data
    if (!group) throw new GoneError('Group detail not found')
    if (!Array.isArray(listAdmin)) throw new Error('Group detail not found')
    return {
      ...group,
      id: group.groupId,
      listAdminId: listAdmin,
      createdUserProfile: createdProfile,
      userEnablePost: currentUserRole?.enablePost ?? false,
      roleId: currentUserRole?.roleId || 'ANONYMOUS',
      multilangContent: aboutByLanguage(group),
    }
  },

  async getGroupMembers(params: MemberParams): Promise<{ members: GroupMember[]; total: number }> {
    const { members, total = 0 } = (await GroupApi.getGroupMembers(params)).data
    if (!members && total) throw new Error('The answer lacks its members')
    return { members: members ?? [], total }
  },

  async removeMember(member: { groupId: string; domain: string }) {
    await GroupApi.removeMember(member)
    return true
  },
  async changeRoleMember(change: RoleChange) {
    await GroupApi.changeRoleMember(change)
    return true
  },

  joinGroup: (group: { groupId: string }) => isDone(GroupApi.joinGroup(group)),
  leaveGroup: (group: { groupId: string }) => isDone(GroupApi.leaveGroup(group)),
  inviteUser: (invitation: { groupId: string; userId: string }) => isDone(GroupApi.inviteUser(invitation)),
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    GroupServices: typeof GroupServices
  }
}
registerServices({ GroupServices })
