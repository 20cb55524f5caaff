import type { GroupMember, GroupRoleId } from '../model/GroupRecord'

// Records as the server sends them. Maps by language use the server's language codes as keys.

export interface ServerGroup {
  groupId: string
  name?: string
  /** 1 corporate group, 2 support group, 4 a user's wall. Any other value is an ordinary group. */
  categoryId?: number
  avatar?: string | null
  cover?: string | null
  /** "PUBLIC"; any other value means a private group. */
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
  /** Can be missing if the person has left the company. */
  createdProfile?: GroupMember | null
  currentUserRole?: ServerRole
}

export type ServerHashtag = { hashtag?: string; feedIds?: string[]; totalReaction?: number } | null
export type ServerMembers = { members?: GroupMember[]; total?: number }

/** The fields of an event, including its texts by language. */
export type ServerEvent = Record<string, any>

export interface ServerEventAnswers {
  profileAttendees?: (GroupMember | null)[]
  profileHosts?: (GroupMember | null)[] | null
  listStatus?: { emailAddress?: { address?: string }; status?: { response?: string } }[]
}
/** For a group event the response is the event itself; for a personal event, `event` holds it. */
export type ServerGroupEvent = ServerEvent & ServerEventAnswers
export type ServerPersonalEvent = ServerEventAnswers & { event?: ServerEvent }

export type ServerEventAttachment = { id: string; name: string; size?: string | number; sourceUrl: string }
