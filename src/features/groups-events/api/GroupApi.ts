import type { ServerFeedPage } from '@/features/feed'
import { apiClient } from '@/foundation/http/apiClient'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type { GroupMember, GroupRoleKey } from '../model/GroupRecord'
import type {
  ServerGroup,
  ServerGroupDetail,
  ServerGroupEntry,
  ServerHashtag,
  ServerMembers,
} from './serverRecords'

export type GroupSearch = {
  keyword: string
  offset: number
  limit: number
  /** Only groups in which the user may post. */
  enablePost?: boolean
  enableUserWall?: boolean
}
/** Without `groupId` the response holds the posts of all groups. */
export type GroupFeedParams = { offset: number; groupId?: string; limit?: number }
/** `pageIndex` counts from 1. */
export type HashtagParams = { groupId: string; pageIndex: number }
/** `page` counts from 0. */
export type MemberParams = { groupId: string; searchKey: string; roleId: GroupRoleKey; page: number }
export type RoleChange = {
  groupId: string
  userId: string
  /** 1 admin, 2 expert, 3 member. */
  roleReq: number
}

const { get, post } = apiClient

/** The response to joining, leaving or inviting: 1 on success. */
type Outcome = unknown

export const GroupApi = {
  searchGroup: (params: GroupSearch) =>
    get<{ groups?: ServerGroupEntry[] | null; totalGroup?: number }>(
      '/features/v1/social/group/list-all-group-of-user-pagination',
      { params },
    ),
  getJoinedGroups: () =>
    get<{ groups?: ServerGroup[] | null }>('/features/v1/social/group/list-all-group-of-user'),
  getGroupDetail: (groupId: string) =>
    get<Partial<ServerGroupDetail>>('/features/v2/social/group/detail', { params: { groupId } }),
  getFeedsInGroup: (params: GroupFeedParams) =>
    get<Partial<ServerFeedPage>>('/features/v2/social/feed/list-group-home', {
      params: { ...params, limit: params.limit ?? 5 },
    }),
  getHashtagList: (params: HashtagParams) =>
    get<{ hashtagItems?: Record<string, ServerHashtag>; total?: number }>(
      '/features/v1/social/hashtag/list-from-group',
      { params: { ...params, pageSize: 100 } },
    ),
  getGroupMembers: (params: MemberParams) =>
    get<ServerMembers>('/features/v1/social/group/list-all-member-group', {
      params: { ...params, size: 10 },
    }),
  removeMember: (params: { groupId: string } & Pick<GroupMember, 'domain'>) =>
    get('/features/v1/social/group/kick-from-group', { params }),
  changeRoleMember: (change: RoleChange) => post('/features/v1/admin/group/change-role-member', change),
  joinGroup: (params: { groupId: string }) => get<Outcome>('/features/v1/social/group/join', { params }),
  leaveGroup: (params: { groupId: string }) =>
    get<Outcome>('/features/v1/social/group/leave-group', { params }),
  inviteUser: (params: { groupId: string; userId: string }) =>
    post<Outcome>('/features/v1/admin/group/join', undefined, { params }),
  /** Returns a plain list. No screen uses it: they get the groups to post in from `searchGroup`. */
  getAvailableGroups: () => get('/features/v1/social/group/list-available-post'),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    GroupApi: typeof GroupApi
  }
}
registerApis({ GroupApi })
