import type { AppLanguageCode } from '@/foundation/constants/AppConstants'

/** The directory names the field of each language `aboutEN`, `aboutTh` and so on, the Vietnamese one `about`. */
export const SERVER_ENDINGS = {
  en: 'EN',
  vi: '',
  zh_cn: 'ZhCn',
  th: 'Th',
  zh_tw: 'ZhTw',
  id: 'Id',
} as const satisfies Record<AppLanguageCode, string>
