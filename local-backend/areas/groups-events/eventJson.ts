import type { Lang, Texts } from '../../seed/languages'
import { overviewOf } from '../../seed/people'
import type { State } from '../../state'
import type { CompanyEvent } from './seedEvents'

// Converts events to the JSON of the API.

/** Events use "indo" as the code for Indonesian, unlike the rest of the API. */
const blocksOf = ({ texts }: CompanyEvent) =>
  Object.fromEntries(Object.entries(texts).map(([lang, block]) => [lang === 'id' ? 'indo' : lang, block]))

const factsOf = ({ groupId, icalUId, organizer, start, end, places }: CompanyEvent) => ({
  groupId,
  icalUId,
  organizer,
  startEvent: start,
  endEvent: end,
  location: places.join(';'),
})

/** An event in the lists of a group. */
export const listedJson = (event: CompanyEvent) => ({
  eventId: event.eventId,
  ...factsOf(event),
  ...blocksOf(event),
})

/** An event in a user's calendar, where a group event has its `icalUId` as id. */
export const calendarJson = (event: CompanyEvent) => ({
  id: event.groupId ? event.icalUId : event.eventId,
  ...factsOf(event),
  ...(event.groupId ? blocksOf(event) : Object.values(event.texts)[0]),
})

/**
 * Directions to a room: `descrMeeting` is Vietnamese, the other fields are language codes such as "ZhCn". For
 * personal events, the app shows `descrMeeting`, so it is in English there, like their texts.
 */
const wayTo = (way: Texts, isPersonal: boolean) => {
  const ending = (lang: Lang) => lang.charAt(0).toUpperCase() + lang.slice(1)
  const others = Object.entries(way).filter(([lang]) => lang !== 'vi')
  return {
    descrMeeting: isPersonal ? way.en : way.vi,
    ...Object.fromEntries(others.map(([lang, text]) => [ending(lang as Lang), text])),
  }
}

const answersJson = ({ people, byId }: State, event: CompanyEvent) => {
  const invited = people.filter(({ workingEmail }) => event.answers.has(workingEmail))
  return {
    profileAttendees: invited.map(overviewOf),
    profileHosts: event.hosts.flatMap((id) => {
      const person = byId.get(id)
      return person ? [overviewOf(person)] : []
    }),
    listStatus: [...event.answers].map(([address, response]) => ({
      emailAddress: { address },
      status: { response },
    })),
  }
}

const pageJson = (event: CompanyEvent, media: (path: string) => string) => ({
  id: event.eventId,
  ...factsOf(event),
  isCancelled: event.isCancelled,
  hasAttachments: event.files.length > 0,
  onlineMeeting: event.onlineMeeting,
  locations: event.places.map((displayName) => ({ displayName })),
  kalderLocation: [
    ...event.rooms.map(({ name, floor, map, way }) => ({
      displayName: name,
      uniqueId: name,
      locMap: floor,
      urlMap: media(`maps/${map}`),
      ...wayTo(way, !event.groupId),
    })),
    ...event.mapLinks.map((link) => ({ displayName: link, uniqueId: link, urlMap: link })),
  ],
})

export const groupEventJson = (state: State, event: CompanyEvent, media: (path: string) => string) => ({
  ...pageJson(event, media),
  type: 'GROUP',
  ...blocksOf(event),
  ...answersJson(state, event),
})

export const personalEventJson = (state: State, event: CompanyEvent, media: (path: string) => string) => ({
  event: { ...pageJson(event, media), type: 'PERSONAL', ...Object.values(event.texts)[0] },
  ...answersJson(state, event),
})
