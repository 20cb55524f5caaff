import { htmlEntities } from '@/platform/html-entities'
import { RegexHelper } from '../RegexHelper'
import type { KeepMissing } from './KeepMissing'
import { truncateWhiteSpace } from './plainText'

export type MentionRecord = Record<string, { domain: string; displayName: string }>

type Replacement = [pattern: RegExp, by: string]

// In both tables the order decides the result.
const STAR_MARKUP: Replacement[] = [
  [/\*BR\*(.*?)<\*\/BR\*>/g, '<br>$1</br>'],
  [/\*B\*(.*?)\*\/B\*/g, '<b>$1</b>'],
  [/\*BR\*\*\/BR\*/g, '<br/>'],
  [/\*+\/BR\*+/g, '<br/>'],
  [/\*U\*(.*?)\*\/U\*/g, '<u>$1</u>'],
  [/\*I\*(.*?)\*\/I\*/g, '<u>$1</u>'],
]
const FLATTENED_TAGS: Replacement[] = [
  [/<body>([\s\S]*?)<\/body>/g, '$1'],
  [/<p[^>\n]*>([\s\S]*?)<\/p>/g, '$1'],
  [/<p>([\s\S]*?)<\/p>/g, '$1'],
  [/<span[^>\n]*>([\s\S]*?)<\/span>/g, '$1'],
  [/<span>([\s\S]*?)<\/span>/g, '$1'],
  [/< br \/>| < br \/ >/g, ''],
  [/<img [^>\n]*\/>/g, ''],
  [/<div[^>\n]*>(.*?)<\/div>/g, '<div>$1</div>'],
]

const replaceAll = (text: string, replacements: Replacement[]) =>
  replacements.reduce((result, [pattern, by]) => result.replace(pattern, by), text)

const anchor = (address: string, label: string) =>
  `<a href=${address} style="text-decoration: none;">${label}</a>`

const LABELLED_LINK = /\*URL\*(.*?)\[(.*?)\]\s*\((.*?)\)\s*\*\s*\/URL\*/g
const ESCAPED_MARK = /&(?:lt|gt|quot|apos|#39|#34);/

/** Turns the company's star markup and bare addresses into HTML. */
export function convertZuRidorEntityToHtml(text: string): string {
  return (
    replaceAll(text, STAR_MARKUP)
      // Before the bare addresses: a label may itself be an address.
      .replace(
        LABELLED_LINK,
        (_, lead: string, label: string, address: string) => (lead && `${lead} `) + anchor(address, label),
      )
      .replace(RegexHelper.URL_MULTI_REG, (found: string, ...match) => {
        const [offset, whole] = match.slice(-2) as [number, string]
        // The text may be escaped as a whole: an escaped quote or bracket bounds an address like a plain one.
        const end = whole.slice(offset, offset + found.length + 1).search(ESCAPED_MARK)
        const address = end < 0 ? found : found.slice(0, end)
        const isLinked =
          whole.startsWith('&lt;/a&gt;', offset + address.length) || whole.endsWith('&quot;', offset)
        return isLinked ? found : anchor(address, address) + found.slice(address.length)
      })
  )
}

/** Takes body, paragraph and span wrappers off, drops stray breaks, images and attributes of divs. */
export const formatHTMLTag = (html: string) => replaceAll(html, FLATTENED_TAGS)

const OPEN_BODY = '&lt;body&gt;'
const CLOSE_BODY = '&lt;/body&gt;'

function escapedBody(text: string): string {
  const close = text.lastIndexOf(CLOSE_BODY)
  const open = close < 0 || /[\r\n]/.test(text) ? -1 : text.lastIndexOf(OPEN_BODY, close)
  if (open < 0) return text
  const start = open + OPEN_BODY.length
  return text.slice(start, text.indexOf(CLOSE_BODY, start))
}

/** Server text as HTML for the renderer; never put it into a page directly. */
export function decodeHTML<T extends string | null | undefined>(text: T): KeepMissing<T> {
  if (!text) return text as KeepMissing<T>
  return formatHTMLTag(
    htmlEntities.decodeStrictly(convertZuRidorEntityToHtml(escapedBody(text))),
  ) as KeepMissing<T>
}

/** Server HTML as plain text with line breaks. */
export function decodeHtmlToMessage(html?: string | null): string {
  if (!html) return ''
  const lines = replaceAll(html, [
    [/<p[^>]*>([\s\S]*?)<\/p>/g, '$1 \n'],
    [/<p>([\s\S]*?)<\/p>/g, '$1 \n'],
    [/<p>([\s\S]*?)<\/p>/g, '$1 \n'],
  ])
  const text = decodeHTML(lines)
    .replace(/(?:<br\s*\/?>)+|(?:\r?\n)+/g, '\n')
    .replace(/<[^>]+>/g, '')
  return truncateWhiteSpace(text)
}

/** Wraps bare addresses in anchors. Whole anchors and the insides of other tags are passed over. */
export const formatLinkWithoutTagHtml = (text?: string | null) =>
  (text ?? '').replace(/<a.*<\/a>|<\/?[a-z][^>]*>|(?<!>)https?:\/\/[^\s<>"']+/g, (found) =>
    found.startsWith('<') ? found : `<a href="${found}">${found}</a>`,
  )

const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' }
const escapeHtml = (text: string) => text.replace(/[&<>]/g, (sign) => ESCAPES[sign])

/** Puts a mention element in place of every {{user id}} that the record knows. */
export const formatMentionTextToHTML = (text: string, mentions: MentionRecord) =>
  text.replace(/\{\{([^{}]+)\}\}/g, (token, id: string) => {
    if (!Object.hasOwn(mentions, id)) return token
    const { domain, displayName } = mentions[id]
    return `<mention userId=${id} domain=${escapeHtml(domain)}>${escapeHtml(displayName)}</mention>`
  })

const TAG_OR_TEXT = /<\/?[^>]+>|[^<]+/g
const VOID_TAG = /^(?:br|hr|img|input|meta|link)$/i

/** Cuts the HTML after `limit` visible characters, closes what is open and adds the suffix if text was lost. */
export function appendSeeMoreHtml(html: string, suffix: string, limit: number): string {
  const tokens = html.match(TAG_OR_TEXT) ?? []
  const openTags: string[] = []
  let output = ''
  let count = 0
  for (const token of tokens) {
    if (count >= limit) break
    if (token.startsWith('<')) {
      output += token
      const name = /^<\s*([a-z\d]+)/i.exec(token)?.[1]
      if (/^<\s*\//.test(token)) openTags.pop()
      else if (name && !VOID_TAG.test(name) && !/\/\s*>$/.test(token)) openTags.push(name)
    } else {
      const taken = token.slice(0, limit - count)
      output += taken.length < token.length ? taken.replace(/[\ud800-\udbff]$/, '') : taken // no half emoji
      count += taken.length
    }
  }
  output += openTags
    .reverse()
    .map((name) => `</${name}>`)
    .join('')

  const visible = tokens.reduce((sum, token) => (token.startsWith('<') ? sum : sum + token.length), 0)
  return count < visible ? output.replace(/(?:<br\/>|<\/br>|\n)+$/, '') + suffix : output
}

export const removeHtmlXssAttacker = <T extends string | null | undefined>(html: T) =>
  (html ? html.replace(RegexHelper.XSS_VULNERABLE_REG, '') : html) as KeepMissing<T>

export const transformToHashTagList = (text?: string | null): string[] =>
  text?.match(RegexHelper.LIST_HASHTAG_REG) ?? []
