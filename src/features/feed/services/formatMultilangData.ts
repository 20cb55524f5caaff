import {
  type AppLanguageCode,
  LANGUAGE_LIST_WITH_PRIORITY,
  SUPPORT_LANGUAGE,
} from '@/foundation/constants/AppConstants'
import { LanguageHelper } from '@/i18n/LanguageHelper'
import { crashReporter } from '@/platform/crash'
import type { ServerFeed } from '../api/serverRecords'
import type { FeedItem, PostContent } from '../model/FeedItem'
import { formatFeedAttachment } from './formatFeedAttachment'

const TRANSLATION_LANGUAGES = Object.keys(SUPPORT_LANGUAGE) as AppLanguageCode[]

type Languages = Pick<FeedItem, 'multilangContent' | 'defaultLang' | 'defaultLanguages' | 'otherLanguages'>

/** A language counts only with a plain message; `appLang` is shown first when the post has it. */
export function formatMultilangData(
  { feedId, multiLanguageData, priorityLanguage }: ServerFeed,
  appLang: string,
): Languages {
  const multilangContent: Partial<Record<AppLanguageCode, PostContent>> = {}
  for (const code of LANGUAGE_LIST_WITH_PRIORITY) {
    const block = multiLanguageData[LanguageHelper.encodeLang(code)]
    if (!block?.message) continue
    multilangContent[code] = {
      message: block.message,
      htmlMessage: block.htmlMessage,
      attachment: formatFeedAttachment(block.attachment ?? []),
      hashtags: block.listHashtag ?? [],
    }
  }
  const defaultLanguages = Object.keys(multilangContent) as AppLanguageCode[]
  if (defaultLanguages.length === 0) {
    const error = new Error(`Error when format feed: ${feedId}`)
    crashReporter.recordError(error)
    throw error
  }
  const isKept = (code?: string | null) => (defaultLanguages as (string | null | undefined)[]).includes(code)
  const preferred = [appLang, LanguageHelper.decodeLang(priorityLanguage)].find(isKept)
  return {
    multilangContent,
    defaultLang: (preferred as AppLanguageCode | undefined) ?? defaultLanguages[0],
    defaultLanguages,
    otherLanguages: TRANSLATION_LANGUAGES.filter((code) => !isKept(code)),
  }
}
