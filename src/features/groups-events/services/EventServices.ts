import { type EventOverviewItem, FeedFormatHelper } from '@/features/feed'
import {
  type AppLanguageCode,
  LANGUAGE_LIST_WITH_PRIORITY,
  SUPPORT_LANGUAGE,
} from '@/foundation/constants/AppConstants'
import { orElse } from '@/foundation/helpers/orElse'
import type { ApiAnswer } from '@/foundation/http/apiClient'
import { GoneError } from '@/foundation/http/isMissing'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { dayjs } from '@/i18n/dayjs'
import { formatEventTime } from '@/i18n/helpers/eventTimes'
import { EventApi, type EventInvite, type GroupEventAnswer, type PersonalEventAnswer } from '../api/EventApi'
import type { ServerEvent } from '../api/serverRecords'
import type { EventAttachment, EventDetail, EventPlace } from '../model/EventDetail'
import { EventHelper } from './EventHelper'

const TRANSLATION_LANGUAGES = Object.keys(SUPPORT_LANGUAGE) as AppLanguageCode[]

/** The fields that group events and personal events share. */
function describe(event: ServerEvent, content: EventDetail['content']) {
  const defaultLanguages = LANGUAGE_LIST_WITH_PRIORITY.filter((code) => content[code])
  return {
    content,
    defaultLanguages,
    otherLanguages: TRANSLATION_LANGUAGES.filter((code) => !defaultLanguages.includes(code)),
    formattedTime: formatEventTime(event.startEvent, event.endEvent),
    locations: ((Array.isArray(event.locations) ? event.locations : []) as EventPlace[]).filter(
      // Skip malformed places, so that one of them does not break the whole screen.
      (place) => typeof place?.displayName === 'string' && place.displayName,
    ),
    locationList: EventHelper.formatListLocation(event),
  }
}

async function succeed(call: Promise<ApiAnswer<unknown>>) {
  if ((await call).data !== 'success') throw new Error('action failed')
  return true
}

const startOf = ({ startEvent }: EventOverviewItem) => dayjs(startEvent).valueOf() || 0

/**
 * The response is an object whose keys have no meaning. Sorts the events by time, because JavaScript changes
 * the order of keys that are numbers.
 */
const toOverviews = (events: Record<string, ServerEvent>): EventOverviewItem[] =>
  FeedFormatHelper.formatEventOverviewList(
    Object.values(events).filter((event) => event && typeof event === 'object'),
  ).sort((one, other) => startOf(one) - startOf(other))

const orMissing = orElse(undefined)

type Invitation = { eventId: string; inviteData: EventInvite }

/** For query functions: a failed request throws. */
export const askEvents = {
  async getGroupEventDetail(eventId: string, groupId: string): Promise<EventDetail> {
    const { data: event } = await EventApi.getGroupEventDetail(eventId, groupId)
    if (!event) throw new GoneError('There is no such event')
    if (!event.profileAttendees || !event.listStatus) throw new Error('The answer holds no whole event')
    return {
      ...event,
      ...describe(event, EventHelper.formatMultilangEventContent(event)),
      attendees: EventHelper.formatAttendees(event),
      hosts: EventHelper.formatHosts(event),
      hasAttachments: event.hasAttachments ?? false,
    } as EventDetail
  },

  async getPersonalEventDetail(eventId: string): Promise<EventDetail> {
    const { data: answer } = await EventApi.getPersonalEventDetail(eventId)
    const { event, profileAttendees, listStatus } = answer ?? {}
    if (!event) throw new GoneError('There is no such event')
    if (!profileAttendees || !listStatus) throw new Error('The answer holds no whole event')
    const { label, bodyPreview, cover, subject } = event
    return {
      ...event,
      ...describe(event, EventHelper.formatMultilangEventContent({ label, bodyPreview, cover, subject })),
      attendees: EventHelper.formatAttendees(answer),
      hosts: EventHelper.formatHosts(answer),
    } as EventDetail
  },

  /** The user's events of one day. The server returns the whole day if start and end are the same moment. */
  async getPersonalEventList({ date }: { date: Parameters<typeof dayjs>[0]; skip?: number }) {
    const moment = dayjs(date).format('YYYY-MM-DDTHH:mm:ss.SSSZ')
    return toOverviews((await EventApi.getPersonalEventList({ startDate: moment, endDate: moment })).data)
  },
}

/**
 * Requests about events. If they fail, details are undefined, calendar lists are empty and quantities are 0;
 * everything else throws.
 */
export const EventServices = {
  getGroupEventDetail: orMissing(askEvents.getGroupEventDetail),
  getPersonalEventDetail: orMissing(askEvents.getPersonalEventDetail),
  getPersonalEventList: orElse([])(askEvents.getPersonalEventList),

  actionGroupEvent: ({ icalUId, actionType, startEvent, endEvent }: GroupEventAnswer & { eventId: string }) =>
    succeed(EventApi.actionGroupEvent({ icalUId, actionType, startEvent, endEvent })),
  actionPersonalEvent: (answer: PersonalEventAnswer) => succeed(EventApi.actionPersonalEvent(answer)),
  joinGroupEvent: (eventId: string) => succeed(EventApi.joinGroupEvent(eventId)),
  sendGroupEventInvite: (invitation: Invitation) => succeed(EventApi.sendGroupEventInvite(invitation)),
  sendPersonalEventInvite: (invitation: Invitation) => succeed(EventApi.sendPersonalEventInvite(invitation)),

  async getAttachment(event: { eventId: string; isCorporateEvent?: boolean }): Promise<EventAttachment[]> {
    const { data: files } = await EventApi.getAttachmentList(event)
    if (!Array.isArray(files) || files.length === 0) throw new Error('Attachment list not found')
    return files.filter(Boolean).map(EventHelper.formatAttachment)
  },

  getTodayEventQuantity: orElse({ coporate: 0, personal: 0 })(async () => {
    const { data } = await EventApi.getIndayEventAmount(dayjs().format('YYYY-MM-DD'))
    return { coporate: data.corporateEvents ?? 0, personal: data.personalEvents ?? 0 }
  }),

  getWeeklyEventList: async (endDate: string, startDate: string) =>
    toOverviews((await EventApi.getWeeklyEventList(endDate, startDate)).data),
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    EventServices: typeof EventServices
  }
}
registerServices({ EventServices })
