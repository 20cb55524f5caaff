import { type MultilangOptions, translate } from '@/design-system/text/translate'
import {
  type AppLanguageCode,
  DEFAULT_LANGUAGE,
  LANGUAGE_LIST_WITH_PRIORITY,
} from '@/foundation/constants/AppConstants'
import { truncateWhiteSpace } from '@/foundation/helpers/plainText'
import { decodeHTML, withoutTags } from '@/foundation/helpers/richText'
import type { TextKey } from '@/i18n/textKeys'
import { htmlEntities } from '@/platform/html-entities'
import type { NotificationEntry } from '../api/serverRecords'
import type { NotificationContent } from '../model/NotificationModel'

type Languages<Value> = Record<AppLanguageCode, Value>
/** One value for all languages, or a function that returns the value for each. */
type PerLanguage<Value> = Value | ((lng: AppLanguageCode) => Value)

type Wording = {
  options?: PerLanguage<MultilangOptions>
  boldWords: PerLanguage<NotificationContent['boldWords']>
  /** The text of the post, for notifications that quote it. */
  excerpts?: Languages<string | undefined>
}

export const dataOf = ({ customData }: NotificationEntry): Record<string, any> => customData ?? {}

/** The empty quotation left by a post without a text. Chinese uses a full-width colon. */
const EMPTY_QUOTATION = /: ""|：""/

/** The user id in place of a mentioned name. The server cuts long texts, also within a mention. */
const MENTION = /\{\{[^{}]*\}{0,2}|\{$/g

const of = <Value>(value: PerLanguage<Value>, lng: AppLanguageCode) =>
  typeof value === 'function' ? (value as (lng: AppLanguageCode) => Value)(lng) : value

const inEveryLanguage = <Value>(make: (lng: AppLanguageCode) => Value) =>
  Object.fromEntries(LANGUAGE_LIST_WITH_PRIORITY.map((lng) => [lng, make(lng)])) as Languages<Value>

/** Server HTML as one line of plain text. */
export function decodeNotiHTMLToText<Text extends string | null | undefined>(html: Text) {
  if (!html) return html
  const text = htmlEntities.decodeText(decodeHTML(String(html))).replace(/(?:<\/?br\b[^>]*>)+|[\r\n]+/gi, ' ')
  return truncateWhiteSpace(withoutTags(text, ' '))
}

/** The text of the post by language. Languages without their own text use the general one. */
export const getDescriptionTranslate = ({ customData }: Pick<NotificationEntry, 'customData'>) =>
  inEveryLanguage((lng): string | undefined => {
    const own = customData?.[`description${DEFAULT_LANGUAGE[lng].code}`]
    return decodeNotiHTMLToText(own ?? customData?.description)?.replace(MENTION, '…')
  })

/** One text in all languages. */
export const getMessagesTranslate = (key: TextKey, options?: MultilangOptions) =>
  LANGUAGE_LIST_WITH_PRIORITY.map((lng) => translate(key, { ...options, lng }))

/** The text of a notification in all languages, so that a language change needs no new request. */
export function getNotiContentTranslate(key: TextKey, { options = {}, boldWords, excerpts }: Wording) {
  const anyExcerpt = excerpts && Object.values(excerpts).find(Boolean)
  return inEveryLanguage((lng): NotificationContent => {
    const description = excerpts?.[lng]
    // A post that has only pictures may contain a hard space.
    const quoted = (description ?? anyExcerpt ?? '').trim()
    const message = translate(key, { ...of(options, lng), lng, description: quoted })
    return {
      // A post that begins with a quotation mark looks like an empty quotation too.
      message: quoted ? message : message.replace(EMPTY_QUOTATION, ''),
      boldWords: of(boldWords, lng),
      description,
    }
  })
}
