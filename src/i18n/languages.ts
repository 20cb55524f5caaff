import id from 'dayjs/locale/id'
import th from 'dayjs/locale/th'
import vi from 'dayjs/locale/vi'
import zhCn from 'dayjs/locale/zh-cn'
import zhTw from 'dayjs/locale/zh-tw'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { TextTable } from '@/i18n/tables/en'

type CalendarPhrases = Record<
  'lastWeek' | 'lastDay' | 'sameDay' | 'nextDay' | 'nextWeek' | 'sameElse',
  string
>

export type Language = {
  /** The server's code for this language. */
  serverCode: string
  /** The dayjs locale. */
  dates: typeof vi
  /** The locales of dayjs lack these phrases, so `calendar()` would use the English ones. */
  calendar: CalendarPhrases
  /** Downloads the texts in a browser. Phones have all texts in their bundle. */
  load: () => Promise<TextTable>
}

const chinesePhrases: CalendarPhrases = {
  lastWeek: '[上]dddd LT',
  lastDay: '[昨天] LT',
  sameDay: '[今天] LT',
  nextDay: '[明天] LT',
  nextWeek: 'dddd LT',
  sameElse: 'L',
}

/** Settings of all languages except English, which is built in and the fallback for the others. */
export const languages: Record<Exclude<AppLanguageCode, 'en'>, Language> = {
  vi: {
    serverCode: 'vi',
    dates: vi,
    calendar: {
      lastWeek: 'dddd [tuần trước lúc] LT',
      lastDay: '[Hôm qua lúc] LT',
      sameDay: '[Hôm nay lúc] LT',
      nextDay: '[Ngày mai lúc] LT',
      nextWeek: 'dddd [lúc] LT',
      sameElse: 'L',
    },
    load: () => import('@/i18n/tables/vi').then((module) => module.vi),
  },
  zh_cn: {
    serverCode: 'zhCn',
    dates: zhCn,
    calendar: chinesePhrases,
    load: () => import('@/i18n/tables/zh_cn').then((module) => module.zh_cn),
  },
  th: {
    serverCode: 'th',
    dates: th,
    calendar: {
      lastWeek: '[วัน]dddd[ที่แล้ว เวลา] LT',
      lastDay: '[เมื่อวานนี้ เวลา] LT',
      sameDay: '[วันนี้ เวลา] LT',
      nextDay: '[พรุ่งนี้ เวลา] LT',
      nextWeek: '[วัน]dddd [เวลา] LT',
      sameElse: 'L',
    },
    load: () => import('@/i18n/tables/th').then((module) => module.th),
  },
  zh_tw: {
    serverCode: 'zhTw',
    dates: zhTw,
    calendar: chinesePhrases,
    load: () => import('@/i18n/tables/zh_tw').then((module) => module.zh_tw),
  },
  id: {
    serverCode: 'id',
    dates: id,
    calendar: {
      lastWeek: 'dddd [lalu pukul] LT',
      lastDay: '[Kemarin pukul] LT',
      sameDay: '[Hari ini pukul] LT',
      nextDay: '[Besok pukul] LT',
      nextWeek: 'dddd [pukul] LT',
      sameElse: 'L',
    },
    load: () => import('@/i18n/tables/id').then((module) => module.id),
  },
}

/** Returns undefined for English, and for unknown codes, which the server or the device may send. */
export const languageOf = (code: string) => (languages as Partial<Record<string, Language>>)[code]
