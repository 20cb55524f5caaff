import { appendSeeMoreHtml, decodeHTML } from '@/foundation/helpers/richText'
import { type Block, layoutHtml } from './layoutHtml'
import { linkHashtags } from './linkHashtags'
import { parseHtml } from './parseHtml'

const VISIBLE_CHARACTERS = 260
const IGNORED_TAGS = ['video', 'test']
const REMEMBERED = 500

export type TextFormat = {
  isFullDetail?: boolean
  /** For texts that are HTML already: a line feed is then a blank. */
  ignoreBreakLineString?: boolean
  /** A cut text ends behind a word. */
  hasWholeWords?: boolean
  listHashtags?: string[]
  /** What the tail of a cut text says, in the app's language. */
  seeMore: string
}

const LONGEST_WORD = 30

/** Languages without blanks, and addresses, are cut where they are. */
function lastWordEnd(html: string) {
  const text = html.replace(/<[^>]*>/g, '').slice(0, VISIBLE_CHARACTERS + 1)
  const end = text.length > VISIBLE_CHARACTERS ? text.search(/\s+\S*$/) : -1
  return end < VISIBLE_CHARACTERS - LONGEST_WORD ? VISIBLE_CHARACTERS : end
}

export function textToHtml(text: string, format: TextFormat): string {
  const decoded = decodeHTML(text)
  const lines = format.ignoreBreakLineString ? decoded : decoded.replace(/\r?\n/g, '<br/>')
  const shown = format.isFullDetail
    ? lines
    : appendSeeMoreHtml(
        lines,
        `<seemore>...${format.seeMore}</seemore>`,
        format.hasWholeWords ? lastWordEnd(lines) : VISIBLE_CHARACTERS,
      )
  return linkHashtags(shown, format.listHashtags)
}

const known = new Map<string, Block[]>()

/** What to draw for a text. A list shows the same texts again and again: each is read once. */
export function formatText(text: string | null | undefined, format: TextFormat): Block[] {
  if (!text) return []
  const { isFullDetail, ignoreBreakLineString, hasWholeWords, listHashtags = [], seeMore } = format
  const key = [
    isFullDetail ? '' : seeMore,
    !!ignoreBreakLineString,
    !!hasWholeWords,
    listHashtags.join(),
    text,
  ].join('\n')
  let blocks = known.get(key)
  if (blocks)
    known.delete(key) // to the end again: the oldest goes first
  else {
    // The text's entities are decoded by now.
    blocks = layoutHtml(parseHtml(textToHtml(text, format), { hasEntities: false }), {
      ignoredTags: IGNORED_TAGS,
    })
    if (known.size >= REMEMBERED) known.delete(known.keys().next().value!)
  }
  known.set(key, blocks)
  return blocks
}
