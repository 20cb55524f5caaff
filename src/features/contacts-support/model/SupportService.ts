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

/** The fields of a support service that do not depend on the language, as the server sends them. */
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
  /** The ids of the offices that the service supports. `officeNames` has their names in the same order. */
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

/** A support team that employees can contact, with texts in every app language. */
export type SupportService = SupportServiceFacts & {
  manager: SupportPerson[]
  supportMembers: SupportPerson[]
  multilangContent: Record<AppLanguageCode, SupportServiceContent>
}

type ServerPerson = Omit<SupportPerson, 'userId' | 'displayName'> & { username: string }

/** Texts are in fields such as `displayNameEN` and `aboutTh`. Vietnamese fields have no language ending. */
export type ServerServiceContact = SupportServiceFacts & {
  manager?: ServerPerson[] | null
  supportMembers?: ServerPerson[] | null
  [textInOneLanguage: string]: unknown
}
