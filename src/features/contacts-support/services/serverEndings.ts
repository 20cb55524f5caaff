import type { AppLanguageCode } from '@/foundation/constants/AppConstants'

/** The endings of the directory's field names: `aboutEN`, `aboutTh` and so on, but `about` for Vietnamese. */
export const SERVER_ENDINGS = {
  en: 'EN',
  vi: '',
  zh_cn: 'ZhCn',
  th: 'Th',
  zh_tw: 'ZhTw',
  id: 'Id',
} as const satisfies Record<AppLanguageCode, string>
