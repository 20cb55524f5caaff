import type { GroupMember, GroupRoleId } from '../model/GroupRecord'

// What the back end sends. Maps by language have the server's language codes here.

export interface ServerGroup {
  groupId: string
  name?: string
  /** 1 corporate, 2 support, 4 a person's wall; everything else is another group. */
  categoryId?: number
  avatar?: string | null
  cover?: string | null
  /** "PUBLIC", or a private group. */
  privacy?: string
  lastActive?: number | string
  totalMember?: number
  createdUserId?: string
  groupMail?: string | null
  priorityLanguage?: string | null
  multiLanguageData?: Record<string, { about?: string } | null> | null
  [field: string]: any
}

type ServerRole = { roleId?: GroupRoleId | ''; enablePost?: boolean } | null

export interface ServerGroupEntry {
  group: ServerGroup
  currentUserRole?: ServerRole
}

export interface ServerGroupDetail {
  group: ServerGroup
  /** User ids. */
  listAdmin: string[]
  createdProfile: GroupMember
  currentUserRole?: ServerRole
}

export type ServerHashtag = { hashtag?: string; feedIds?: string[]; totalReaction?: number } | null
export type ServerMembers = { members?: GroupMember[]; total?: number }

/** Texts by language and everything else about an event. */
export type ServerEvent = Record<string, any>

export interface ServerEventAnswers {
  profileAttendees?: (GroupMember | null)[]
  profileHosts?: (GroupMember | null)[] | null
  listStatus?: { emailAddress?: { address?: string }; status?: { response?: string } }[]
}
/** A group event is the answer itself. */
export type ServerGroupEvent = ServerEvent & ServerEventAnswers
export type ServerPersonalEvent = ServerEventAnswers & { event?: ServerEvent }

export type ServerEventAttachment = { id: string; name: string; size?: string | number; sourceUrl: string }
