import type { Backend } from '../../backend'
import type { Lang, Texts } from '../../seed/languages'
import type { ServerPerson } from '../../seed/people'
import type { State } from '../../state'
import { ALL_DEPARTMENTS, BUSINESS_UNITS, peopleOf, profileJson } from '../contacts-support/departments'
import { ENDINGS } from '../contacts-support/fields'
import { servicesOf } from '../contacts-support/routes'
import { isVisible } from '../feed/postRoutes'
import { singleJson } from '../feed/social-json'
import { eventsOf } from '../groups-events/eventRoutes'
import { WIKI_FOLDERS, WIKI_TYPES } from '../wiki/folders'
import { documentsOf } from '../wiki/routes'
import { pathTo } from '../wiki/seedDocuments'
import { portalJson } from '../work/portal'

/** A searchable item. */
export interface Entry {
  title: string
  /** Further texts that are searched. */
  words: unknown[]
  /** The item's values for each filter. */
  facets: Record<string, string[]>
  /** Only called for items that are sent. */
  detail: () => object
  description?: string
  image?: string | null
}

type Reader = { backend: Backend; viewer: ServerPerson; lang: Lang }
type Source = (reader: Reader) => Entry[]

const inLang = (texts: Texts, lang: Lang) => texts[lang] ?? Object.values(texts)[0] ?? ''
const plain = (html: string) => html.replace(/<[^>]+>/g, ' ').trim()

/** A post's text with the names of the mentioned users instead of their ids. */
const withNames = (text: string, { byId }: State) =>
  text.replace(/\{\{(.+?)\}\}/g, (_, id: string) => byId.get(id)?.displayName ?? '')

const people: Source = ({ backend }) =>
  backend.state.people.map((person) => ({
    title: person.displayName,
    words: [person.fullName, person.domain, person.title, person.department],
    facets: {
      department: [person.department],
      office: [person.office],
      business_unit: [BUSINESS_UNITS[person.divCode as keyof typeof BUSINESS_UNITS]],
    },
    detail: () => ({
      userId: person.userId,
      domain_account: person.domain,
      name_azure_format: person.displayName,
      full_name: person.fullName,
      avatar: person.avatar,
      cover_photo: person.coverPhoto,
      job_title: person.title,
      department_name: person.department,
      phone: person.phone,
      quibo: person.quibo,
      quibo_phone: person.quibo,
      working_mail: person.workingEmail,
    }),
  }))

const posts: Source = ({ backend: { state }, viewer }) =>
  state.posts
    .filter((post) => isVisible(post, viewer))
    .map((post) => {
      const blocks = Object.values(post.multiLanguageData)
      return {
        title: '',
        words: blocks.map(({ message }) => withNames(message, state)),
        facets: {
          group_id: [post.privacyGroupId],
          hash_tag: blocks.flatMap(({ listHashtag }) => listHashtag),
        },
        detail: () => ({ data: singleJson(state, post, viewer) }),
      }
    })

const placeNames = (id: string) =>
  [...WIKI_TYPES, ...WIKI_FOLDERS].find((place) => place.id === id)?.names ?? {}

const documents: Source = ({ backend, lang }) =>
  documentsOf(backend)
    .filter(({ refusedBy, expiredBy }) => !refusedBy && !expiredBy)
    .map(({ id, folder, picture, texts, searchWords }) => {
      const text = texts.find((each) => each.lang === lang) ?? texts[0]
      const image = picture ? backend.state.media(`posts/${picture}-small.webp`) : null
      return {
        title: text?.title ?? '',
        words: [
          searchWords,
          ...texts.flatMap(({ title, highlight, briefContent }) => [title, highlight, plain(briefContent)]),
        ],
        facets: { folder: [inLang(placeNames(folder), lang)] },
        description: text?.highlight,
        image,
        detail: () => ({
          id,
          thumnailImg: image,
          breadcrumb: pathTo(folder).map((place) => ({
            id: place,
            multiLanguageData: Object.fromEntries(
              Object.entries(placeNames(place)).map(([code, value]) => [code, { value }]),
            ),
          })),
        }),
      }
    })

/** The events of groups, and those in the user's own calendar. */
const events: Source = ({ backend, viewer, lang }) =>
  eventsOf(backend)
    .filter(({ groupId, answers }) => groupId || answers.has(viewer.workingEmail))
    .map((event) => {
      const block = event.texts[lang] ?? Object.values(event.texts)[0]
      return {
        title: block?.subject ?? '',
        words: Object.values(event.texts).flatMap(({ subject, bodyPreview }) => [subject, bodyPreview]),
        facets: {},
        detail: () => ({
          id: event.eventId,
          groupId: event.groupId,
          subject: block?.subject,
          cover: block?.cover,
          startEvent: event.start,
          endEvent: event.end,
          location: event.places.join(';'),
        }),
      }
    })

const services: Source = ({ backend, lang }) =>
  servicesOf(backend).map((service) => {
    const texts = Object.entries(service).filter(([field]) => /^(displayName|description)/.test(field))
    const names: Record<string, unknown> = Object.fromEntries(texts)
    return {
      title: String(names[`displayName${ENDINGS[lang]}`] ?? names.displayNameEN ?? ''),
      words: texts.map(([, text]) => text),
      facets: { office: service.officeNames },
      detail: () => service,
    }
  })

const departments: Source = ({ backend: { state } }) =>
  ALL_DEPARTMENTS.map((department) => {
    const office = [...new Set(peopleOf(state.people, department).map((person) => person.office))]
    const businessUnit = BUSINESS_UNITS[department.division]
    return {
      title: department.name,
      words: [department.code, businessUnit],
      facets: { business_unit: [businessUnit], department: [department.name], office },
      detail: () => ({
        departmentCode: department.code,
        contactId: `department-${department.code}`,
        departmentName: department.name,
        office,
        departmentHeadDescription: department.isClosed
          ? undefined
          : profileJson(state.people, department).department.departmentHeadProfile?.displayName,
        buName: businessUnit,
        parentDepartmentName: businessUnit,
      }),
    }
  })

const forms: Source = ({ backend, lang }) => {
  if (backend.state.scenario === 'empty') return []
  const field = `cateName${lang === 'vi' ? '' : lang.charAt(0).toUpperCase() + lang.slice(1)}`
  return portalJson((path) => backend.state.media(path)).data.flatMap((group) => {
    const nameIn = (texts: typeof group.multiLanguageData) => (texts[lang] ?? texts.en)?.displayName ?? ''
    const groupName = nameIn(group.multiLanguageData)
    return group.children.map((form) => ({
      title: nameIn(form.multiLanguageData),
      words: [...Object.values(form.multiLanguageData).map((text) => text.displayName), groupName],
      facets: {
        category: form.categoriesEntities.map((category: Record<string, unknown>) => String(category[field])),
      },
      detail: () => ({
        requestPortalId: form.requestPortalId,
        requestName: nameIn(form.multiLanguageData),
        icon: form.icon,
        groupName,
        link: form.link,
      }),
    }))
  })
}

/** The searchable sources, by their names in the API. */
export const SOURCES: Record<string, Source> = {
  HR: people,
  WIKI: documents,
  request_portal: forms,
  GROUPS: posts,
  event: events,
  contacts: services,
  department: departments,
}
