import type { FeedPerson, GroupRole, GroupRoleId, MentionMap } from '../model/FeedItem'

// The data that the back end sends and accepts. Maps by language use the server's language codes.

type Picture = { big: string; thumbnail?: string; width?: number; height?: number }
type Link = { title: string; url: string; thumbnail?: string; description?: string }

export interface ServerAttachment {
  type: string
  image?: Picture[]
  gif?: Picture[]
  video?: { url: string; thumbnail?: string; width?: number; height?: number }
  file?: { url: string; name: string; size?: number }
  link?: Link
  event?: ServerEvent
}

export type ServerEvent = Record<string, any>

export interface ServerContact {
  supportContactId: string
  type: 'user' | 'service'
  domain?: string | null
  title?: string | null
  department?: string | null
  avatar?: string | null
  multiLanguageData?: Record<string, { name?: string; description?: string } | null> | null
}

export interface ServerFeed {
  feedId: string
  fromUserId: string
  privacyGroupId: string
  authorRoleGroup: GroupRoleId
  createdTime?: number | string
  multiLanguageData: Record<
    string,
    | {
        message?: string
        htmlMessage?: string
        attachment?: ServerAttachment[]
        listHashtag?: string[]
      }
    | null
    | undefined
  >
  priorityLanguage?: string | null
  /** The number of each reaction. "all" is their sum. */
  totalReaction?: Record<string, number> | null
  userReacted?: string | null
  mentionData?: MentionMap
  supportContacts?: ServerContact[] | null
  dynamicLink: string
  totalComment: number
  postToUserWall?: boolean
  isPin?: boolean
  expirationDate?: string | null
  startDate?: string | null
  isPublish: boolean
  totalView?: number
}

export interface ServerGroup {
  groupId: string
  categoryId: number
  createdUserId?: string
  [field: string]: any
}

/** The people and groups that posts refer to. */
interface Surroundings {
  users: Record<string, FeedPerson>
  groups: Record<string, ServerGroup>
  /** Whether the viewer is connected with the owner of the wall. */
  connected?: boolean
}

export interface ServerFeedPage extends Surroundings {
  feedIds: string[]
  feeds: Record<string, ServerFeed>
  currentUserRoles?: Record<string, GroupRole>
  canPost?: boolean
}

/** A single post, loaded alone or taken from a page. */
export interface ServerFeedEntry extends Surroundings {
  feed?: ServerFeed
  currentUserRole?: GroupRole
  currentUserRoles?: Record<string, GroupRole>
}

export interface ServerComment {
  commentId: string
  message: string
  createdTime?: number | string
  user: FeedPerson & { roleGroup?: GroupRoleId }
  attachment?: ServerAttachment | null
  mentionData?: MentionMap
  totalReply?: number
  totalReaction?: Record<string, number> | null
  userReacted?: string | null
  edited?: boolean
  admin?: boolean
}

export interface ReactedUser {
  domain: string
  displayName: string
  avatar?: string | null
  title?: string | null
  department?: string | null
  reactIcon: string
  mention?: unknown
}

export interface ReactedUserPage {
  general: Record<string, number>
  users: ReactedUser[]
  hasMore: boolean
}

export type LinkPreviewAnswer = {
  title: string
  description: string
  url: string
  thumbnail: string
  linkId?: string
}

export interface FeedCreation {
  multiLanguageData: Record<
    string,
    { message: string; listHashtag: string[]; attachment: Record<string, unknown>[] }
  >
  privacyGroupId: string
  isSendMail: boolean
  /** Local time, "YYYY-MM-DDTHH:mm:ss". */
  startDate?: string
  expirationDate?: string
  supportContacts?: { type: string; supportContactId: string }[]
}

export interface CommentBody {
  feedId: string
  message: string
  parentCommentId?: string
  attachment?: ServerAttachment
}

export interface CommentEdit extends CommentBody {
  commentId: string
  mention?: MentionMap
}
