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

/** A language counts once the service has a name in it; the others show the first one that does. */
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

  /** The people that a search has found; whoever cannot be read costs their own row alone. */
  formatFoundColleagues: ({ Result }: FoundColleagues): Colleague[] =>
    readEach(Result ?? [], (found) =>
      ContactHelper.formatFoundColleague(JSON.parse(found._source?.datadetail ?? '')),
    ),

  /** A person as the company's search tells of them. */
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
