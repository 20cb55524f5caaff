import { htmlEntities } from '@/platform/html-entities'
import { HTML_TAG, withoutHidden } from './htmlTags'
import type { KeepMissing } from './KeepMissing'
import { truncateWhiteSpace } from './plainText'
import { ENDS_URL, EVERY_URL, RegexHelper, URL_SOURCE } from './RegexHelper'

/** Keyed by user id. For some people the back end omits fields. */
export type MentionRecord = Record<string, { domain: string; displayName: string }>

/** `end` is the text that every match ends with. Text after its last occurrence is not searched. */
type Replacement = [pattern: RegExp, by: string, end?: string]

// The order of both tables matters: each replacement works on the result of the previous one.
const STAR_MARKUP: Replacement[] = [
  [/\*BR\*(.*?)<\*\/BR\*>/g, '<br>$1</br>', '<*/BR*>'],
  [/\*B\*(.*?)\*\/B\*/g, '<b>$1</b>', '*/B*'],
  [/\*BR\*\*\/BR\*/g, '<br/>'],
  // Tries only the first asterisk of a run. Trying each would take seconds for a long run.
  [/(^|[^*])\*+\/BR\*+/g, '$1<br/>'],
  [/\*U\*(.*?)\*\/U\*/g, '<u>$1</u>', '*/U*'],
  [/\*I\*(.*?)\*\/I\*/g, '<u>$1</u>', '*/I*'],
]
const FLATTENED_TAGS: Replacement[] = [
  [/<body>([\s\S]*?)<\/body>/g, '$1', '</body>'],
  [/<p[^>\n]*>([\s\S]*?)<\/p>/g, '$1', '</p>'],
  [/<p>([\s\S]*?)<\/p>/g, '$1', '</p>'],
  [/<span[^>\n]*>([\s\S]*?)<\/span>/g, '$1', '</span>'],
  [/<span>([\s\S]*?)<\/span>/g, '$1', '</span>'],
  [/< br \/>| < br \/ >/g, ''],
  [/<img [^>\n]*\/>/g, ''],
  [/<div[^>\n]*>(.*?)<\/div>/g, '<div>$1</div>', '</div>'],
]

const replaceAll = (text: string, replacements: Replacement[]) =>
  replacements.reduce((result, [pattern, by, end]) => {
    if (!end) return result.replace(pattern, by)
    // Otherwise every opening without an end would be searched to the end of the text.
    const last = result.lastIndexOf(end)
    return last < 0
      ? result
      : result.slice(0, last + end.length).replace(pattern, by) + result.slice(last + end.length)
  }, text)

const anchor = (address: string, label: string) =>
  `<a href=${address} style="text-decoration: none;">${label}</a>`

// Two patterns, because a single one would try every pair of brackets and take too long.
const LABELLED_LINK = /\*URL\*((?:(?!\*URL\*)[\s\S])*?)\)\s*\*\s*\/URL\*/g
const LINK_PARTS = /^([^[\n]*)\[(.*?)\]\s*\((.*)$/
const ESCAPED_MARK = /&(?:lt|gt|quot|apos|nbsp|#39|#34|#160);/

const EVERY_TAG = new RegExp(HTML_TAG, 'gi')
/** A line that begins with a URL. Directly after other tags, a URL may be the text of a link. */
const URL_LINE = /(<(?:br|p|div|li|td)\b[^<>]*>)(?=https?:\/\/)/gi
/** The tags come first, because URLs in their attributes, such as the title of a link, stay as they are. */
const TAG_OR_URL = new RegExp(`${HTML_TAG.source}|(?<![<>])${URL_SOURCE}`, 'gi')
/** The start of an attribute or a CSS URL. The whole text may be HTML-escaped, so its tags are not always found. */
const BEFORE_VALUE = /(?:=|url\()(?:"|&quot;)?$/

/** Converts the company's star markup, such as `*URL*`, and plain URLs to HTML. */
export function convertZuRidorEntityToHtml(text: string): string {
  return (
    replaceAll(text, STAR_MARKUP)
      // Must run before plain URLs are linked, because a label may itself be a URL.
      .replace(LABELLED_LINK, (found, inner: string) => {
        const parts = LINK_PARTS.exec(inner)
        if (!parts) return found
        const [, lead, label, address] = parts
        return (lead && `${lead} `) + anchor(address, label)
      })
      .replace(URL_LINE, '$1 ')
      .replace(TAG_OR_URL, (found: string, ...match) => {
        if (found.startsWith('<')) return found
        const [offset, whole] = match.slice(-2) as [number, string]
        // The whole text may be HTML-escaped: an escaped quote, bracket or space ends a URL like a plain one.
        const end = whole.slice(offset, offset + found.length + 1).search(ESCAPED_MARK)
        const address = end < 0 ? found : found.slice(0, end).replace(/(?<![.,;:!?])[.,;:!?]+$/, '')
        const isMarkup =
          whole.startsWith('&lt;/a&gt;', offset + address.length) ||
          BEFORE_VALUE.test(whole.slice(Math.max(0, offset - 10), offset))
        return isMarkup ? found : anchor(address, address) + found.slice(address.length)
      })
  )
}

/**
 * Removes body, paragraph and span tags but keeps their content. Also removes malformed line breaks, images
 * and the attributes of divs.
 */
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

/** Quotes in an attribute, such as those around the name of a font, would end it once they are decoded. */
const withoutInnerQuotes = (html: string) =>
  html.replace(EVERY_TAG, (tag) => tag.replace(/&(?:quot|#34);/g, ''))

const PICTURE = '<img\\b[^<>]*[^<>/]>'
/** What follows these has a line of its own anyway. */
const BLOCK_END = `^|</(?:[uo]l|h[1-6]|table|figure|blockquote|div)>|${PICTURE}</p>`
/** What an empty paragraph may contain. Pictures that end in "/>" are not shown. */
const NOTHING = '\\s|<(?:/?(?:br|span|o:p|b|strong)\\b[^<>]*|img\\b[^<>]*/)>'
/** Groups: the end of a block that is no paragraph, the empty paragraphs after it, the next one with text. */
const PARAGRAPH_END = new RegExp(
  `(?:(${BLOCK_END})|(?:<br\\s*/?>)?</p>)((?:\\s*<p(?:\\s[^<>]*)?>(?:${NOTHING})*</p>)*)\\s*` +
    `(?=(<p(?:\\s[^<>]*)?>(?!${PICTURE}))?)`,
  'g',
)

/** Without its tags, a paragraph would go on in the line of the one before. */
const separateParagraphs = (html: string) =>
  html.replace(PARAGRAPH_END, (found, block: string | undefined, empty, next) => {
    if (!empty && !next) return found
    return block ?? (next ? '</p><br/><br/>' : '</p> ')
  })

/** Converts server text to HTML for the app's renderer. Not sanitized: never insert it into a page. */
export function decodeHTML<T extends string | null | undefined>(text: T): KeepMissing<T> {
  if (!text) return text as KeepMissing<T>
  const html = htmlEntities.decodeStrictly(withoutInnerQuotes(convertZuRidorEntityToHtml(escapedBody(text))))
  return formatHTMLTag(separateParagraphs(html)) as KeepMissing<T>
}

const CELL_END = /<\/t[dh]>\s*/gi
const BLOCK_TAG =
  /<\/?(?:p|br|li|[uo]l|d[ltd]|div|table|tr|h[1-6]|blockquote|pre|figure|figcaption)\b[^<>]*>/gi
const EDGE = '\u2029'

/** Removes the tags of a decoded text. `between` separates the texts of blocks, such as list items. */
export function withoutTags(html: string, between: string): string {
  const text = withoutHidden(html).replace(CELL_END, ' ').replace(BLOCK_TAG, EDGE).replace(EVERY_TAG, '')
  if (!text.includes(EDGE)) return text
  return text.replace(/\s+/g, (space, at: number) => {
    if (!space.includes(EDGE)) return space
    return at === 0 || at + space.length === text.length ? '' : between
  })
}

/** Server HTML as plain text with line breaks. */
export function decodeHtmlToMessage(html?: string | null): string {
  if (!html) return ''
  const lines = replaceAll(html, [
    [/<p[^>]*>([\s\S]*?)<\/p>/g, '$1 \n', '</p>'],
    [/<p>([\s\S]*?)<\/p>/g, '$1 \n', '</p>'],
    [/<p>([\s\S]*?)<\/p>/g, '$1 \n', '</p>'],
  ])
  const text = decodeHTML(lines).replace(/(?:<br\s*\/?>)+ ?|(?:\r?\n)+/g, '\n')
  return truncateWhiteSpace(withoutTags(text, '\n'))
}

/**
 * The words of texts without white space, to compare typed texts with what the server returns: it stores them
 * as HTML and changes white space.
 */
export const wordsOf = (...texts: (string | null | undefined)[]) =>
  texts.map(decodeHtmlToMessage).join('').replace(/\s/g, '')

// A ";" at the end can belong to an HTML entity. Escaped marks and spaces end a URL like plain ones.
const inUrl = (except = '') => `(?!${ESCAPED_MARK.source})[^${ENDS_URL}${except}]`
const PLAIN_URL = `(?<!>)https?://(?:${inUrl()})*${inUrl('.,:!?')}`
// The look-behind keeps the search linear on long runs of brackets.
const CLOSING = /(?<![.,:!?)\]])[.,:!?)\]]*[)\]]$/
const LINK_OR_TAG = new RegExp(`<a\\b.*</a>|${HTML_TAG.source}|${PLAIN_URL}`, 'gi')

/** Turns plain URLs into links. Skips existing links and URLs in the attributes of other tags. */
export const formatLinkWithoutTagHtml = (text?: string | null) =>
  (text ?? '').replace(LINK_OR_TAG, (found) => {
    if (found.startsWith('<')) return found
    // A closing bracket belongs to the URL only if the URL opens one.
    const url = /[([]/.test(found) ? found : found.replace(CLOSING, '')
    return `<a href="${url}">${url}</a>${found.slice(url.length)}`
  })

const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' }
const escapeHtml = (text: string) => String(text).replace(/[&<>]/g, (sign) => ESCAPES[sign])

/** Replaces every {{user id}} that `mentions` contains with a mention element. */
export const formatMentionTextToHTML = (text: string, mentions: MentionRecord) =>
  text.replace(/\{\{([^{}]+)\}\}/g, (token, id: string) => {
    if (!Object.hasOwn(mentions, id)) return token
    const domain = mentions[id]?.domain || ''
    const name = mentions[id]?.displayName || domain
    return `<mention userId=${id} domain=${escapeHtml(domain)}>${escapeHtml(name)}</mention>`
  })

const TAG_OR_TEXT = new RegExp(`${HTML_TAG.source}|<|[^<]+`, 'gi')
const VOID_TAG = /^(?:br|hr|img|input|meta|link)$/i

/** Cuts the HTML after `limit` visible characters, closes open tags, and appends `suffix` if text is lost. */
export function appendSeeMoreHtml(html: string, suffix: string, limit: number): string {
  const tokens = withoutHidden(html).match(TAG_OR_TEXT) ?? []
  const isTag = (token: string) => token.length > 1 && token.startsWith('<')
  const openTags: string[] = []
  let output = ''
  let count = 0
  for (const token of tokens) {
    if (count >= limit) break
    if (isTag(token)) {
      output += token
      const name = /^<([a-z\d]+)/i.exec(token)?.[1]
      if (token.startsWith('</')) openTags.pop()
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

  const visible = tokens.reduce((sum, token) => (isTag(token) ? sum : sum + token.length), 0)
  return count < visible ? output.replace(/(?:<br\/>|<\/br>|\n)+$/, '') + suffix : output
}

export const removeHtmlXssAttacker = <T extends string | null | undefined>(html: T) =>
  (html ? String(html).replace(RegexHelper.XSS_VULNERABLE_REG, '') : html) as KeepMissing<T>

export const transformToHashTagList = (text?: string | null): string[] =>
  text?.replace(EVERY_URL, ' ').match(RegexHelper.LIST_HASHTAG_REG) ?? []
