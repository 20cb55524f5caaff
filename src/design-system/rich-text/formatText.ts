import { appendSeeMoreHtml, decodeHTML } from '@/foundation/helpers/richText'
import { type Block, layoutHtml } from './layoutHtml'
import { linkHashtags } from './linkHashtags'
import { parseHtml } from './parseHtml'

const VISIBLE_CHARACTERS = 260
const IGNORED_TAGS = ['video', 'test']
const REMEMBERED = 500

export type TextFormat = {
  isFullDetail?: boolean
  /** For texts that are HTML already: a line feed then counts as a space. */
  ignoreBreakLineString?: boolean
  /** Truncates a long text at the end of a word. */
  hasWholeWords?: boolean
  listHashtags?: string[]
  /** Translated "see more" for the end of a truncated text. */
  seeMore: string
}

const LONGEST_WORD = 30

/**
 * Returns where to truncate the text so that it ends with a whole word. URLs, and languages without spaces,
 * are truncated at the character limit.
 */
function lastWordEnd(html: string) {
  const text = html.replace(/<[^>]*>/g, '').slice(0, VISIBLE_CHARACTERS + 1)
  const end = text.length > VISIBLE_CHARACTERS ? text.search(/\s+\S*$/) : -1
  return end < VISIBLE_CHARACTERS - LONGEST_WORD ? VISIBLE_CHARACTERS : end
}

const BLOCK_TAG = '</?(?:[uo]l|li|table|t(?:head|body|foot|r|d|h)|h[1-6]|hr|div|blockquote|figure)\\b[^<>]*>'
/** The white space around these tags is no text: editors write each on a line of its own. */
const AROUND_BLOCKS = new RegExp(
  `(?<=${BLOCK_TAG})[ \\t\\r\\n]+|(?<![ \\t\\r\\n])[ \\t\\r\\n]+(?=${BLOCK_TAG})`,
  'gi',
)

export function textToHtml(text: string, format: TextFormat): string {
  const decoded = decodeHTML(text)
  const lines = format.ignoreBreakLineString
    ? decoded
    : decoded.replace(AROUND_BLOCKS, '').replace(/\r?\n/g, '<br/>')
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

/** Converts a text to blocks. Cached, because lists render the same texts again and again. */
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
    known.delete(key) // moved to the end, because the first entry is removed first
  else {
    // `textToHtml` has already decoded the entities.
    blocks = layoutHtml(parseHtml(textToHtml(text, format), { hasEntities: false }), {
      ignoredTags: IGNORED_TAGS,
    })
    if (known.size >= REMEMBERED) known.delete(known.keys().next().value!)
  }
  known.set(key, blocks)
  return blocks
}
