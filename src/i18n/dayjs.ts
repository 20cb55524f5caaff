import dayjs, { type PluginFunc } from 'dayjs'
import calendar from 'dayjs/plugin/calendar'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import duration from 'dayjs/plugin/duration'
import isBetween from 'dayjs/plugin/isBetween'
import isSameOrAfter from 'dayjs/plugin/isSameOrAfter'
import isSameOrBefore from 'dayjs/plugin/isSameOrBefore'
import localeData from 'dayjs/plugin/localeData'
import localizedFormat from 'dayjs/plugin/localizedFormat'
import relativeTime from 'dayjs/plugin/relativeTime'
import updateLocale from 'dayjs/plugin/updateLocale'
import utc from 'dayjs/plugin/utc'
import weekday from 'dayjs/plugin/weekday'
import { languages } from '@/i18n/languages'

for (const plugin of [
  calendar,
  customParseFormat,
  duration,
  isBetween,
  isSameOrAfter,
  isSameOrBefore,
  localeData,
  localizedFormat,
  relativeTime,
  updateLocale,
  utc,
  weekday,
]) {
  dayjs.extend(plugin as PluginFunc)
}

// An invalid date is formatted as an empty text. By itself dayjs returns "a month ago" or "Invalid Date".
// `fromNow` is only for the past. A time in the future means that the device's clock is behind the server's, and
// becomes "a few seconds ago".
dayjs.extend((_options, { prototype }) => {
  const { format, fromNow } = prototype
  prototype.format = function (template) {
    return this.isValid() ? format.call(this, template) : ''
  }
  prototype.fromNow = function (withoutSuffix) {
    if (!this.isValid()) return ''
    return this.isAfter(dayjs()) ? this.from(this, withoutSuffix) : fromNow.call(this, withoutSuffix)
  }
})

for (const { dates, calendar: phrases } of Object.values(languages)) {
  dayjs.updateLocale(dates.name, { calendar: phrases })
}

export { dayjs }
