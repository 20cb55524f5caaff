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
import 'dayjs/locale/id'
import 'dayjs/locale/th'
import 'dayjs/locale/vi'
import 'dayjs/locale/zh-cn'
import 'dayjs/locale/zh-tw'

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

/** What has no time reads as nothing; the library says "a month ago" and "Invalid Date". */
dayjs.extend((_options, { prototype }) => {
  const { format, fromNow } = prototype
  prototype.format = function (template) {
    return this.isValid() ? format.call(this, template) : ''
  }
  prototype.fromNow = function (withoutSuffix) {
    return this.isValid() ? fromNow.call(this, withoutSuffix) : ''
  }
})

const chinesePhrases = {
  lastWeek: '[上]dddd LT',
  lastDay: '[昨天] LT',
  sameDay: '[今天] LT',
  nextDay: '[明天] LT',
  nextWeek: 'dddd LT',
  sameElse: 'L',
}

/** The library's own locales lack the calendar phrases, so `calendar()` would speak English in all of them. */
const calendarPhrases = {
  vi: {
    lastWeek: 'dddd [tuần trước lúc] LT',
    lastDay: '[Hôm qua lúc] LT',
    sameDay: '[Hôm nay lúc] LT',
    nextDay: '[Ngày mai lúc] LT',
    nextWeek: 'dddd [lúc] LT',
    sameElse: 'L',
  },
  'zh-cn': chinesePhrases,
  'zh-tw': chinesePhrases,
  th: {
    lastWeek: '[วัน]dddd[ที่แล้ว เวลา] LT',
    lastDay: '[เมื่อวานนี้ เวลา] LT',
    sameDay: '[วันนี้ เวลา] LT',
    nextDay: '[พรุ่งนี้ เวลา] LT',
    nextWeek: '[วัน]dddd [เวลา] LT',
    sameElse: 'L',
  },
  id: {
    lastWeek: 'dddd [lalu pukul] LT',
    lastDay: '[Kemarin pukul] LT',
    sameDay: '[Hari ini pukul] LT',
    nextDay: '[Besok pukul] LT',
    nextWeek: 'dddd [pukul] LT',
    sameElse: 'L',
  },
}
for (const [locale, phrases] of Object.entries(calendarPhrases)) {
  dayjs.updateLocale(locale, { calendar: phrases })
}

export { dayjs }
