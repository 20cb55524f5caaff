import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { EventContent } from '@/i18n/helpers/eventContent'

export type EventResponseStatus = 'none' | 'accepted' | 'tentativelyAccepted' | 'declined'

/** All attendees ("total"), or those with one answer. */
export type AttendeeTab = 'total' | EventResponseStatus

export interface EventAttendee {
  userId: string
  displayName: string
  /** The account name, or the e-mail address of a person from outside the company. */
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
  /** URL of the floor map. */
  urlMap: string
  desc: Partial<Record<AppLanguageCode, string>>
}

export interface EventAttachment {
  id: string
  fileName: string
  fileSize: string | number
  url: string
  /** Absent if the file is for all languages. */
  lang?: string
}

/** A place, or the address of an online meeting. */
export type EventPlace = { displayName?: string }

/** An event with all details for its own screen: the server's fields and those the app derives from them. */
export interface EventDetail {
  id: string
  /** Absent for a personal event. */
  groupId?: string
  /** "PERSONAL" for an event of the user's own calendar. */
  type?: string
  /** Identifies a group event in the user's calendar. */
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
  /** The languages in which the event has texts. */
  defaultLanguages: AppLanguageCode[]
  /** The languages into which its texts can be translated. */
  otherLanguages: AppLanguageCode[]
  formattedTime: string
  locationList: MeetingRoom[]
  hasAttachments: boolean
  [field: string]: any
}
