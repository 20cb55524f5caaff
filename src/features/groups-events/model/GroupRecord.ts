import type { GroupRole } from '@/features/feed'
import type { UserOverviewRecord } from '@/features/profiles'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { ServerGroup } from '../api/serverRecords'

/** "ANONYMOUS" means that the user is not a member. */
export type GroupRoleId = GroupRole['roleId']
export type GroupRoleKey = Exclude<GroupRoleId, 'ANONYMOUS'>

export type GroupMember = Pick<UserOverviewRecord, 'userId' | 'domain' | 'displayName'> &
  Partial<UserOverviewRecord>

/** A group as lists show it. */
export type GroupOverview = ServerGroup & { id: string }
/** A group in which the user may post. */
export type PostableGroup = GroupOverview & { roleId: GroupRoleId }

/** A group with all details for its own screen, including the user's role. */
export type GroupRecord = GroupOverview & {
  /** User ids. */
  listAdminId: string[]
  createdUserProfile?: GroupMember | null
  userEnablePost: boolean
  roleId: GroupRoleId
  multilangContent: Record<AppLanguageCode, { about?: string }>
}

export type GroupSection<Group extends GroupOverview = GroupOverview> = {
  key: '1' | '2' | '-1'
  title: 'orvex.group.corporateGroups' | 'orvex.group.supportGroups' | 'orvex.group.otherGroups'
  data: Group[]
}

export type HashtagEntry = { hashtag: string; numberOfPosts: number; numberOfReactions: number }
