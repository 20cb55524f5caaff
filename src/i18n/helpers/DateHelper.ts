import { dayjs } from '@/i18n/dayjs'
import { convertI18nToMoment } from '@/i18n/i18n'
import type { DateInput } from './eventTimes'

/** Formats a long date in the given app language, without changing the global locale. */
export const formatDateMonthYearByAppLang = (date: DateInput, appCode: string) =>
  dayjs(date).locale(convertI18nToMoment(appCode)).format('LL')

/** Returns the time since the date as "5m", "3h" or "2d", or `justNowLabel` if it is less than a minute. */
export function getRelativeChatTime(date: DateInput, justNowLabel: string): string {
  const minutes = dayjs().diff(date, 'minute')
  if (!(minutes >= 1)) return justNowLabel
  if (minutes < 60) return `${minutes}m`
  const hours = Math.floor(minutes / 60)
  return hours < 24 ? `${hours}h` : `${Math.floor(hours / 24)}d`
}
