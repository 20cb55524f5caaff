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

type Languages = Pick<
  FeedItem,
  'multilangContent' | 'defaultLang' | 'defaultLanguages' | 'otherLanguages' | 'authorLang'
>

/**
 * Returns the language in which a post is shown first: that of the app, or else the one that the author put
 * first.
 */
export const chooseLanguage = (
  { defaultLanguages, authorLang }: Pick<FeedItem, 'defaultLanguages' | 'authorLang'>,
  appLang: string,
) =>
  defaultLanguages.find((code) => code === appLang) ??
  defaultLanguages.find((code) => code === authorLang) ??
  defaultLanguages[0]

/**
 * Reads the languages of a post, each of which needs a plain message or attachments. `appLang` is shown first
 * if the post has it.
 */
export function formatMultilangData(
  { feedId, multiLanguageData, priorityLanguage }: ServerFeed,
  appLang: string,
): Languages {
  const multilangContent: Partial<Record<AppLanguageCode, PostContent>> = {}
  for (const code of LANGUAGE_LIST_WITH_PRIORITY) {
    const block = multiLanguageData[LanguageHelper.encodeLang(code)]
    if (!block?.message && !block?.attachment?.length) continue
    multilangContent[code] = {
      // The server may send a text of digits as a number.
      message: typeof block.message === 'number' ? String(block.message) : (block.message ?? ''),
      htmlMessage: block.htmlMessage,
      attachment: formatFeedAttachment(block.attachment ?? []),
      hashtags: block.listHashtag ?? [],
    }
  }
  const written = Object.keys(multilangContent) as AppLanguageCode[]
  const worded = written.filter((code) => multilangContent[code]?.message)
  // Versions without a text are shown only if no version has one.
  const defaultLanguages = worded.length ? worded : written
  if (defaultLanguages.length === 0) {
    const error = new Error(`Error when format feed: ${feedId}`)
    crashReporter.recordError(error)
    throw error
  }
  const authorLang = LanguageHelper.decodeLang(priorityLanguage) ?? undefined
  return {
    multilangContent,
    defaultLang: chooseLanguage({ defaultLanguages, authorLang }, appLang),
    defaultLanguages,
    authorLang,
    otherLanguages: TRANSLATION_LANGUAGES.filter((code) => !defaultLanguages.includes(code)),
  }
}
