import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { EventContent } from '@/i18n/helpers/eventContent'

export type EventResponseStatus = 'none' | 'accepted' | 'tentativelyAccepted' | 'declined'

/** Everybody, or those with one answer. */
export type AttendeeTab = 'total' | EventResponseStatus

export interface EventAttendee {
  userId: string
  displayName: string
  /** The account name; of somebody from outside, the e-mail address. */
  domain: string
  avatar?: string | null
  /** As the server sends it: other answers than the known ones are possible. */
  status?: EventResponseStatus | (string & {})
}

export interface EventHost {
  userId: string
  displayName: string
  domain: string
  avatar?: string | null
  title?: string | null
  department?: string | null
  status?: 'none'
}

export interface MeetingRoom {
  displayName?: string
  uniqueId?: string
  /** Where the room is, in words. */
  locMap?: string
  /** The picture of its floor. */
  urlMap: string
  desc: Partial<Record<AppLanguageCode, string>>
}

export interface EventAttachment {
  id: string
  fileName: string
  fileSize: string | number
  url: string
  /** Absent for a file that is meant for every reader. */
  lang?: string
}

/** A place, or the address of an online meeting. */
export type EventPlace = { displayName?: string }

/** An event as its own page shows it: the server's fields and what the app made of them. */
export interface EventDetail {
  id: string
  /** Absent for a personal event. */
  groupId?: string
  /** "PERSONAL" for an event of the person's own calendar. */
  type?: string
  /** By this the calendar knows a group event. */
  icalUId?: string
  startEvent: string
  endEvent: string
  organizer?: string
  location?: string
  locations?: EventPlace[]
  onlineMeeting?: string
  isCancelled?: boolean
  attendees: EventAttendee[]
  hosts: EventHost[]
  content: Partial<Record<string, EventContent>>
  /** Those in which the event is described. */
  defaultLanguages: AppLanguageCode[]
  /** Those into which it can be translated. */
  otherLanguages: AppLanguageCode[]
  formattedTime: string
  locationList: MeetingRoom[]
  hasAttachments: boolean
  [field: string]: any
}
