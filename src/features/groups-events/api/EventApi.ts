import { apiClient } from '@/foundation/http/apiClient'
import { inPath } from '@/foundation/http/inPath'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type {
  ServerEvent,
  ServerEventAttachment,
  ServerGroupEvent,
  ServerPersonalEvent,
} from './serverRecords'

export type EventAction = 'accept' | 'maybe' | 'decline'
export type EventInvite = {
  comment: string
  /** Account names of colleagues. */
  listDomains: string[]
  listExternalEmails: string[]
}
type Invitation = { eventId: string; inviteData: EventInvite }
export type PersonalEventAnswer = { eventId: string; actionType: EventAction }
export type GroupEventAnswer = {
  icalUId: string
  actionType: EventAction
  startEvent: string
  endEvent: string
}

const ROOT = '/features/v1/event'
const ANSWER = { comment: '', sendResponse: true }
// Calendar requests are slow.
const PATIENCE = { timeout: 60_000 }

const { get, post } = apiClient

// `inPath` throws for an invalid id. Its callers are async, so that the error rejects their promise.
export const EventApi = {
  getIndayEventAmount: (dateTo: string) =>
    get<{ corporateEvents?: number; personalEvents?: number }>(`${ROOT}/countPersonalAndCorpEvent`, {
      ...PATIENCE,
      params: { dateTo },
    }),
  getWeeklyEventList: (dateTo: string, dateFrom: string) =>
    get<Record<string, ServerEvent>>(`${ROOT}/nextFocus`, { ...PATIENCE, params: { dateTo, dateFrom } }),
  getPersonalEventList: ({ startDate, endDate }: { startDate: string; endDate: string }) =>
    get<Record<string, ServerEvent>>(`${ROOT}/calendar`, {
      ...PATIENCE,
      params: { dateFrom: startDate, dateTo: endDate },
    }),
  getPersonalEventDetail: async (eventId: string) =>
    get<ServerPersonalEvent>(`${ROOT}/detail/${inPath(eventId)}`, PATIENCE),
  getGroupEventDetail: async (eventId: string, groupId: string) =>
    get<ServerGroupEvent>(`${ROOT}/detailPublicGroupEvent2/${inPath(groupId)}/${inPath(eventId)}`, PATIENCE),
  actionPersonalEvent: async ({ eventId, actionType }: PersonalEventAnswer) =>
    post(`${ROOT}/${actionType}/${inPath(eventId)}`, ANSWER),
  actionGroupEvent: ({ actionType, startEvent, endEvent, icalUId }: GroupEventAnswer) =>
    post(`${ROOT}/${actionType}EventGroup`, ANSWER, { params: { startEvent, endEvent, icalUId } }),
  joinGroupEvent: async (eventId: string) => post(`${ROOT}/joinAndAccept/${inPath(eventId)}`),
  sendPersonalEventInvite: async ({ eventId, inviteData }: Invitation) =>
    post(`${ROOT}/forward/${inPath(eventId)}`, inviteData),
  sendGroupEventInvite: async ({ eventId, inviteData }: Invitation) =>
    post(`${ROOT}/forwardEventGroup/${inPath(eventId)}`, inviteData),
  getGroupUpcomingEvent: async (groupId: string) =>
    get<ServerEvent[]>(`${ROOT}/getUpcomingEventInGroup/${inPath(groupId)}`),
  getGroupPastEvent: async (groupId: string) =>
    get<ServerEvent[]>(`${ROOT}/getPastEventInGroup/${inPath(groupId)}`),
  getAttachmentList: async ({
    eventId,
    isCorporateEvent = false,
  }: {
    eventId: string
    isCorporateEvent?: boolean
  }) =>
    get<ServerEventAttachment[]>(`${ROOT}/detailAttachment/${inPath(eventId)}`, {
      params: { isCorp: isCorporateEvent },
    }),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    EventApi: typeof EventApi
  }
}
registerApis({ EventApi })
