import type { UserOverviewRecord } from '@/features/profiles'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { PostAttachments } from './attachments'
import type { ReactionSummary } from './reactions'

/** A user as contained in posts and comments. */
export type FeedPerson = Pick<UserOverviewRecord, 'userId' | 'domain' | 'displayName'> &
  Partial<UserOverviewRecord>

/** The users that the {{user id}} tokens of a text stand for, by user id. */
export type MentionMap = Record<string, { userId?: string; domain: string; displayName: string }>

export type GroupRoleId = 'ANONYMOUS' | 'MEMBER' | 'EXPERT' | 'ADMIN'

/** The user's role in the group of a post. */
export interface GroupRole {
  roleId: GroupRoleId
  enableComment?: boolean
  enableEvent?: boolean
  enablePinHotNew?: boolean
  enablePost?: boolean
}

export const USER_WALL_CATEGORY = 4

export interface FeedGroup {
  id: string
  groupId: string
  name?: string
  categoryId: number
  createdUserId?: string
  /** The account name of the user who created the group, or who owns the wall. */
  domainUserOwnerGroup?: string
  [field: string]: any
}

export interface FeedSupportContact {
  /** A user id, or the id of a support service. */
  supportContactId: string
  type: 'user' | 'service'
  domain: string
  title: string
  department: string
  avatar?: string
  multiLanguageData: Record<AppLanguageCode, { name?: string; description?: string }>
}

export interface PostContent {
  /** Text or light HTML. */
  message: string
  htmlMessage?: string
  attachment: PostAttachments
  hashtags: string[]
}

/** A post. */
export interface FeedItem {
  id: string
  author: FeedPerson
  authorRoleGroup: GroupRoleId
  createdAt: number | string
  /** Undefined if the response of a list does not contain it. */
  currentUserRole?: GroupRole
  group: FeedGroup
  /** Whether the user may react and comment. */
  interactionEnabled: boolean
  mention?: MentionMap
  supportContacts?: FeedSupportContact[]
  /** The link to share. */
  dynamicLink: string
  totalComment: number
  totalReaction: ReactionSummary
  isFromUserWall: boolean
  isPin: boolean
  expirationDate: string
  startDate: string
  /** False while the post waits for its start date. */
  isPublic: boolean
  totalView: number
  /** The content in each language that the post was written in. */
  multilangContent: Partial<Record<AppLanguageCode, PostContent>>
  /** The language shown first, which depends on the app's language. */
  defaultLang: AppLanguageCode
  /** The language that the author put first. */
  authorLang?: string
  defaultLanguages: AppLanguageCode[]
  /** Languages into which the post can be machine-translated. */
  otherLanguages: AppLanguageCode[]
}
