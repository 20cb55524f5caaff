import { LANGS, type Lang, type Texts } from '../../seed/languages'
import type { ServerPerson } from '../../seed/people'
import { DOCUMENTS, picturesOf } from '../../seed/pictures'
import type { Random } from '../../seed/random'
import { createRandom } from '../../seed/random'
import type { State } from '../../state'
import {
  ALL_DAY,
  ALL_HANDS,
  EVENT_TEXTS,
  GROUP_EVENTS,
  GUESTS,
  INVITATIONS,
  LABELS,
  MAP_LINKS,
  MEETING_NOTES,
  MEETINGS,
  ONLINE,
  OUTDOOR_EVENTS,
  ROOMS,
  WORKSHOP,
} from './eventTexts'
import type { ServerGroup } from './seedGroups'

export type Answer = 'none' | 'accepted' | 'tentativelyAccepted' | 'declined'
export type EventBlock = { label?: string; bodyPreview?: string; cover?: string; subject?: string }

export interface CompanyEvent {
  eventId: string
  icalUId: string
  /** Undefined for an event in personal calendars. */
  groupId?: string
  /** An e-mail address. */
  organizer: string
  /** User ids. */
  hosts: string[]
  /** Without a time zone, so that every user sees the same time of day. */
  start: string
  end: string
  texts: Partial<Record<Lang, EventBlock>>
  /** Places, and URLs of online meetings. */
  places: string[]
  onlineMeeting?: string
  rooms: (typeof ROOMS)[number][]
  mapLinks: string[]
  isCancelled: boolean
  files: string[]
  /** By e-mail address. */
  answers: Map<string, Answer>
}

const DAY = 86_400_000
const DAYS_AROUND = 31
const HEADQUARTERS = 'events@zuridor.example'

const pad = (value: number) => String(value).padStart(2, '0')
const dayText = (time: number) => {
  const date = new Date(time)
  return `${date.getFullYear()}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`
}
const at = (day: string, minutes: number) => `${day}T${pad(Math.floor(minutes / 60))}:${pad(minutes % 60)}:00`

/** The location of outdoor events. */
const PARK = {
  places: ['Riverside Park, main gate'],
  rooms: [],
  mapLinks: MAP_LINKS.slice(0, 1),
  onlineMeeting: undefined,
}

const answerOf = (random: Random): Answer =>
  random.pick<Answer>(['accepted', 'accepted', 'accepted', 'tentativelyAccepted', 'declined', 'none', 'none'])

export function seedEvents(
  { people, groups, posts, translations, scenario }: State,
  media: (path: string) => string,
) {
  const events: CompanyEvent[] = []
  if (scenario === 'empty') return events
  for (const texts of EVENT_TEXTS) translations.add(texts)
  let random = createRandom(77)
  const now = Date.now()
  const mailOf = (person: ServerPerson) => person.workingEmail
  const answersOf = (invited: ServerPerson[]) =>
    new Map(invited.map((person): [string, Answer] => [mailOf(person), answerOf(random)]))

  const add = (event: Partial<CompanyEvent> & Pick<CompanyEvent, 'start' | 'end' | 'texts'>) => {
    const number = events.length + 1
    const made: CompanyEvent = {
      eventId: `${event.groupId ? 'ge' : 'pe'}${5000 + number}`,
      icalUId: `ical-${5000 + number}`,
      organizer: HEADQUARTERS,
      hosts: [],
      places: [],
      rooms: [],
      mapLinks: [],
      isCancelled: false,
      files: [],
      answers: new Map(),
      ...event,
    }
    events.push(made)
    return made
  }

  /** The location: a room, online, both, several rooms, or outside. */
  const place = (turn: number): Partial<CompanyEvent> => {
    const room = random.pick(ROOMS)
    const online = random.pick(ONLINE)
    switch (turn % 5) {
      case 0:
        return { places: [room.name], rooms: [room] }
      case 1:
        return { places: [online], onlineMeeting: online }
      case 2:
        return { places: [room.name, online], rooms: [room], onlineMeeting: online }
      case 3:
        return { places: ROOMS.map(({ name }) => name), rooms: ROOMS, mapLinks: MAP_LINKS.slice(0, 1) }
      default:
        return { ...PARK, mapLinks: [random.pick(MAP_LINKS)] }
    }
  }

  /** The texts of an event in the given languages. */
  const blocks = (
    subject: Texts,
    langs: readonly Lang[],
    cover: string,
    label?: Texts,
    body = random.pick(INVITATIONS),
  ) =>
    Object.fromEntries(
      langs.map((lang): [Lang, EventBlock] => [
        lang,
        {
          subject: subject[lang],
          label: label?.[lang],
          cover,
          // Mail programs add the attribute `originalsrc`, which the app removes.
          bodyPreview: `<body><p originalsrc="https://track.example/7">${body[lang]}</p></body>`,
        },
      ]),
    )

  function meetings() {
    const departments = [...new Set(people.map(({ departmentKey }) => departmentKey))]
    const teams = departments.map((key) => people.filter(({ departmentKey }) => departmentKey === key))
    const meet = (day: string, invited: ServerPerson[], minutes: number, turn: number) => {
      const [organizer] = invited
      if (!organizer) return
      const subject = random.pick(MEETINGS)
      const length = random.pick([15, 30, 45, 60, 90])
      const guests = random.chance(0.08) ? [random.pick(GUESTS)] : []
      add({
        start: at(day, minutes),
        end: at(day, minutes + length),
        organizer: mailOf(organizer),
        hosts: random.chance(0.8) ? [organizer.userId] : [],
        // Events in personal calendars have a text in one language only.
        texts: { en: { subject: subject.en, bodyPreview: random.pick(MEETING_NOTES).en } },
        answers: new Map([
          ...answersOf(invited),
          ...guests.map((guest): [string, Answer] => [guest, 'accepted']),
        ]),
        isCancelled: random.chance(0.04),
        ...place(turn % 3),
      })
    }
    for (let offset = -DAYS_AROUND; offset <= DAYS_AROUND; offset++) {
      const day = dayText(now + offset * DAY)
      const weekday = new Date(`${day}T12:00:00`).getDay()
      const isWeekend = weekday === 0 || weekday === 6
      const rounds = isWeekend ? 0 : scenario === 'busy' ? 4 : 2
      let turn = offset + DAYS_AROUND
      for (const team of teams) {
        for (let i = 0; i < rounds; i++) {
          const invited = random.sample(team, Math.max(2, Math.ceil(team.length * 0.75)))
          meet(day, invited, (i % 2 ? 14 : 9) * 60 + random.int(0, 5) * 15, turn++)
        }
      }
      for (let i = 0; i < (isWeekend ? 1 : 8); i++) {
        meet(day, random.sample(people, random.int(3, 12)), random.int(32, 68) * 15, turn++)
      }
    }
  }

  function groupEvents(group: ServerGroup, place0: number) {
    const members = people.filter(({ userId }) => group.members.has(userId))
    const speakers = members.filter(({ userId }) => group.members.get(userId) !== 'MEMBER')
    // Never today: whether such an event is over would depend on the user's time zone.
    const offsets = [-38, -24, -11, -3, 1, 4, 9, 17, 30].map((offset) => offset + (place0 % 3))
    for (const [i, offset] of offsets.entries()) {
      if (offset === 0) continue
      const turn = place0 + i
      const theme = group.themes[i % group.themes.length]!
      const subject = GROUP_EVENTS[theme][turn % 2]!
      const own = group.priorityLanguage
      const langs =
        turn % 3 === 0 ? LANGS : turn % 3 === 1 ? [own] : [...new Set<Lang>(['en', own, 'vi'])].slice(0, 2)
      const start = random.int(34, 72) * 15
      const day = dayText(now + offset * DAY)
      add({
        groupId: group.groupId,
        start: at(day, start),
        end: at(day, start + random.pick([60, 90, 120, 180])),
        organizer: group.groupMail ?? mailOf(speakers[0] ?? members[0]!),
        hosts: random.sample(speakers, turn % 3).map(({ userId }) => userId),
        texts: blocks(
          subject,
          langs,
          media(`posts/${random.pick(picturesOf(theme))}.webp`),
          turn % 4 ? LABELS[turn % LABELS.length] : undefined,
        ),
        answers: new Map([
          ...answersOf(random.sample(members, random.int(6, 34))),
          ...GUESTS.slice(0, turn % 3).map((guest): [string, Answer] => [guest, answerOf(random)]),
        ]),
        isCancelled: turn % 11 === 5,
        files:
          turn % 2 === 0
            ? [DOCUMENTS[0]!, ...['en', 'vi', 'zhCn'].map((lang) => `${DOCUMENTS[1]} [${lang}]`)]
            : [],
        ...place(turn),
        // `place` is still called, so that the random numbers of later events stay the same.
        ...(OUTDOOR_EVENTS.includes(subject) && PARK),
      })
    }
  }

  /** Events for everyone: one that is running now, one that lasts all day, and one that lasts two days. */
  function companyEvents(groupId: string) {
    const cover = (name: string) => media(`posts/${name}.webp`)
    const everybody = () => answersOf(people)
    const day = (offset: number) => dayText(now + offset * DAY)
    const hosts = people.slice(0, 2).map(({ userId }) => userId)
    add({
      groupId,
      // With a time zone, because this event has to be running now for every user.
      start: new Date(now - 25 * 60_000).toISOString(),
      end: new Date(now + 95 * 60_000).toISOString(),
      hosts,
      texts: blocks(ALL_HANDS, LANGS, cover('team-call'), LABELS[2]),
      answers: everybody(),
      places: [ROOMS[2]!.name, ONLINE[0]!],
      rooms: [ROOMS[2]!],
      onlineMeeting: ONLINE[0],
      files: [DOCUMENTS[2]!],
    })
    add({
      groupId,
      start: `${day(0)}T00:00:00`,
      end: `${day(1)}T00:00:00`,
      hosts,
      texts: blocks(ALL_DAY, LANGS, cover('island-morning')),
      answers: everybody(),
    })
    add({
      groupId,
      start: `${day(1)}T09:00:00`,
      end: `${day(2)}T17:00:00`,
      hosts,
      texts: blocks(WORKSHOP, LANGS, cover('workshop'), LABELS[1]),
      answers: everybody(),
      places: ROOMS.map(({ name }) => name),
      rooms: ROOMS,
      mapLinks: MAP_LINKS,
      files: DOCUMENTS,
    })
  }

  /** Creates the events that posts announce, so that their links work. */
  function announcedEvents() {
    for (const post of posts) {
      const announced = Object.entries(post.multiLanguageData).flatMap(([lang, block]) =>
        block.attachment.flatMap(({ event }) =>
          event ? [[lang, event as Record<string, string>] as const] : [],
        ),
      )
      const [first] = announced
      const members = groups.get(post.privacyGroupId)?.members
      if (!first || !members) continue
      const { eventId, groupId, organizer, startEvent, endEvent, location } = first[1]
      add({
        eventId,
        groupId,
        organizer,
        hosts: [post.fromUserId],
        start: startEvent!,
        end: endEvent!,
        texts: Object.fromEntries(
          announced.map(([lang, { subject, label, bodyPreview, cover }]) => [
            lang,
            { subject, label, bodyPreview, cover },
          ]),
        ),
        places: location ? [location] : [],
        rooms: ROOMS.filter(({ name }) => location?.startsWith(name)),
        answers: answersOf(
          random.sample(
            people.filter(({ userId }) => members.has(userId)),
            12,
          ),
        ),
      })
    }
  }

  meetings()
  // How many random numbers the meetings use depends on the weekday. A new sequence keeps it out of other events.
  random = createRandom(2)
  const places = [...groups.values()].filter(({ categoryId }) => categoryId !== 4)
  for (const [i, group] of places.entries()) groupEvents(group, i)
  if (places[0]) companyEvents(places[0].groupId)
  announcedEvents()
  return events
}
