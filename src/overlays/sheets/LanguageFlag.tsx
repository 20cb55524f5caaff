import { memo } from 'react'
import { CnFlagIcon } from '@/design-system/icons/CnFlagIcon'
import { EnFlagIcon } from '@/design-system/icons/EnFlagIcon'
import { IdFlagIcon } from '@/design-system/icons/IdFlagIcon'
import { ThFlagIcon } from '@/design-system/icons/ThFlagIcon'
import { TwFlagIcon } from '@/design-system/icons/TwFlagIcon'
import { VnFlagIcon } from '@/design-system/icons/VnFlagIcon'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'

const flags: Record<AppLanguageCode, typeof EnFlagIcon> = {
  en: EnFlagIcon,
  vi: VnFlagIcon,
  zh_cn: CnFlagIcon,
  th: ThFlagIcon,
  zh_tw: TwFlagIcon,
  id: IdFlagIcon,
}

/** The flag that stands for a language of the app. */
export const LanguageFlag = memo(function LanguageFlag({ lang }: { lang: string }) {
  const Flag = flags[lang as AppLanguageCode] ?? EnFlagIcon
  return <Flag />
})
