import type { AppLanguageCode } from '@/foundation/constants/AppConstants'

/** When a service can be reached. */
export type Availability = { dateSupport: string; time: string; disable: boolean }

export type SupportServiceContent = {
  displayName?: string
  description?: string
  /** Rich text. */
  about?: string
  availabilities?: Availability[]
}

export type SupportPerson = {
  userId: string
  domain: string
  displayName: string
  avatar?: string | null
  title?: string | null
  department?: string | null
}

/** What a service says in no particular language, as the server keeps it. */
export type SupportServiceFacts = {
  contactId: string
  email?: string | null
  phone?: string | null
  isTeams?: boolean
  isQuibo?: boolean
  avatar?: string | null
  imageCover?: string | null
  managerDomain?: unknown
  supportMemberDomain?: unknown
  /** Ids of the offices it serves, and their names at the same places. */
  office?: string[]
  officeNames?: string[]
  listOffices?: unknown
  groupName?: string
  disable?: boolean
  createdTime?: number | string
  lastUpdateTime?: number | string
  isShowInWidget?: boolean
  isActive?: boolean
}

/** A team that colleagues can turn to, in every app language. */
export type SupportService = SupportServiceFacts & {
  manager: SupportPerson[]
  supportMembers: SupportPerson[]
  multilangContent: Record<AppLanguageCode, SupportServiceContent>
}

type ServerPerson = Omit<SupportPerson, 'userId' | 'displayName'> & { username: string }

/** Texts come as `displayNameEN`, `aboutTh` and so on, the Vietnamese ones without an ending. */
export type ServerServiceContact = SupportServiceFacts & {
  manager?: ServerPerson[] | null
  supportMembers?: ServerPerson[] | null
  [textInOneLanguage: string]: unknown
}
