import { SUPPORT_EVENT_MEETING_PLATFORM } from '@/foundation/constants/AppConstants'
import { dayjs } from '@/i18n/dayjs'
import { i18n } from '@/i18n/i18n'

export type DateInput = Parameters<typeof dayjs>[0]

/** Formats the time since a date in years and days. */
export function getCountDate(date: DateInput): string {
  const since = dayjs(date)
  if (!since.isValid()) return 'N/A'
  const years = dayjs().diff(since, 'year')
  const days = dayjs().diff(since, 'day') - 365 * years
  return years < 1
    ? i18n.t('general.countDay', { count: days })
    : i18n.t('general.countDayWithYear', { count: years, day: days })
}

/** Only today and tomorrow are named; every other day shows its weekday, month and day. */
export function getCalendarFormat(timeOnly: boolean, withYear: boolean) {
  const time = 'HH:mm'
  const day = timeOnly ? time : `ddd, MMM DD ${withYear ? 'YYYY' : ''}, ${time}`
  return {
    sameDay: timeOnly ? time : `[${i18n.t('general.today')}] ${time}`,
    nextDay: timeOnly ? time : `[${i18n.t('general.tomorrow')}]  ${time}`,
    nextWeek: day,
    lastDay: day,
    lastWeek: day,
    sameElse: day,
  }
}

/** Formats the start and the end of an event. An unknown end is omitted. */
export function formatEventTime(start: DateInput, end: DateInput, showTimeOnly = false): string {
  const withYear = dayjs(end).diff(start, 'year') >= 1
  const isShort = dayjs(end).diff(start, 'day') === 0
  const format = (date: DateInput, timeOnly: boolean) =>
    dayjs(date ?? null).calendar(null, getCalendarFormat(timeOnly, withYear))
  return [format(start, showTimeOnly && isShort), format(end, isShort)].filter(Boolean).join(' - ')
}

export const isToday = (date: DateInput) => dayjs(date).isSame(dayjs(), 'day')

export const isOnGoingEvent = (start: DateInput, end: DateInput) => dayjs().isBetween(start, end)

/** An event still counts as running in the minute of its end. */
export const isEndedEvent = (end: DateInput) => dayjs().isAfter(end, 'minute')

const PLATFORM_NAMES = {
  Skype: 'Skype',
  'Zoom.': 'Zoom',
  'Meet.Google': 'Google Meet',
  Teams: 'Microsoft Teams',
}

const platformMarker = (url: string) =>
  SUPPORT_EVENT_MEETING_PLATFORM.find((marker) => url.includes(marker.toLowerCase()))

export const isMeetingLink = (url = '') => !!platformMarker(url)

export function getMeetingPlatformFromUrl(url = ''): string {
  const marker = platformMarker(url)
  return marker ? PLATFORM_NAMES[marker] : url
}
