import { LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { readEach } from '@/foundation/helpers/readEach'
import { encodeLang, formatMultilangContent } from '@/i18n/helpers/multilingual'
import type { FoundColleagues } from '../api/ContactApi'
import type { Colleague } from '../model/Colleague'
import type {
  ServerServiceContact,
  SupportPerson,
  SupportService,
  SupportServiceContent,
  SupportServiceFacts,
} from '../model/SupportService'
import { SERVER_ENDINGS } from './serverEndings'

const TEXTS = ['displayName', 'description', 'about', 'availabilities'] as const

const FACTS: (keyof SupportServiceFacts)[] = [
  ...(['contactId', 'email', 'isTeams', 'avatar', 'phone', 'isQuibo', 'managerDomain'] as const),
  ...(['supportMemberDomain', 'listOffices', 'office', 'officeNames', 'groupName', 'imageCover'] as const),
  ...(['disable', 'createdTime', 'lastUpdateTime', 'isShowInWidget', 'isActive'] as const),
]

const toPeople = (people: ServerServiceContact['manager']): SupportPerson[] =>
  (people ?? [])
    .filter(Boolean)
    .map((person) => ({ ...person, displayName: person.username, userId: person.domain }))

/** The texts in the languages in which the service has a name. Other languages are filled in from these. */
function contentsOf(raw: ServerServiceContact) {
  const named = LANGUAGE_LIST_WITH_PRIORITY.filter((code) => raw[`displayName${SERVER_ENDINGS[code]}`])
  return Object.fromEntries(
    named.map((code) => [
      encodeLang(code),
      Object.fromEntries(
        TEXTS.map((text) => [text, raw[text + SERVER_ENDINGS[code]]]),
      ) as SupportServiceContent,
    ]),
  )
}

export const ContactHelper = {
  formatSupportService<Raw extends ServerServiceContact | null | undefined>(
    raw: Raw,
  ): SupportService | Exclude<Raw, ServerServiceContact> {
    if (!raw) return raw as Exclude<Raw, ServerServiceContact>
    return {
      ...(Object.fromEntries(FACTS.map((field) => [field, raw[field]])) as SupportServiceFacts),
      manager: toPeople(raw.manager),
      supportMembers: toPeople(raw.supportMembers),
      multilangContent: formatMultilangContent(contentsOf(raw)),
    }
  },

  /** The people in a search response. Malformed entries are skipped. */
  formatFoundColleagues: ({ Result }: FoundColleagues): Colleague[] =>
    readEach(Result ?? [], (found) =>
      ContactHelper.formatFoundColleague(JSON.parse(found._source?.datadetail ?? '')),
    ),

  /** Converts a person from the company search to the app's record. */
  formatFoundColleague: (found: Record<string, any>): Colleague => ({
    userId: found.userId ?? '',
    domain: found.domain_account ?? '',
    displayName: found.name_azure_format || found.full_name,
    avatar: found.avatar,
    title: found.job_title,
    department: found.department_name,
    workingEmail: found.working_mail ?? found.workingEmail,
  }),
}
