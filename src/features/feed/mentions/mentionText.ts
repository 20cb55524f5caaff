import type { TextSelection } from '@/design-system/inputs/useMarkedField'
import { highlightPieces, type Piece } from '@/design-system/text/highlightPieces'
import { escapeRegExp } from '@/foundation/helpers/plainText'
import { EVERY_URL, RegexHelper } from '@/foundation/helpers/RegexHelper'
import type { FeedPerson } from '../model/FeedItem'

/** A user who can be mentioned. */
export type MentionCandidate = FeedPerson
/** The mentioned users, by user id. */
export type MentionedUsers = Record<string, MentionCandidate>

const longestFirst = (names: string[]) => [...names].sort((a, b) => b.length - a.length)

/** Replaces each name with the {{user id}} token of its user, as the server expects it. */
export function toRawText(text: string, people: Iterable<MentionCandidate>) {
  // If two users have the same name, the one chosen last counts.
  const idOf = new Map([...people].map(({ userId, displayName }) => [displayName, userId]))
  idOf.delete('')
  if (!idOf.size) return text
  // Longer names first and all in one pass: "Anna Le" must not match the beginning of "Anna Le Thi".
  const names = new RegExp(
    longestFirst([...idOf.keys()])
      .map(escapeRegExp)
      .join('|'),
    'g',
  )
  return text.replace(names, (name) => `{{${idOf.get(name)}}}`)
}

/** Skips URLs, because the "#gid" of a spreadsheet's address is not a topic. */
export const hashtagsOf = (text: string): string[] =>
  text.replace(EVERY_URL, ' ').match(RegexHelper.HASHTAG_REG) ?? []

/** Splits a line and highlights hashtags, web addresses and the given names. */
export const cutMarks =
  (names: string[]) =>
  (line: string): Piece[] =>
    highlightPieces(line, [...hashtagsOf(line), ...(line.match(RegexHelper.URL_MULTI_REG) ?? []), ...names])

/**
 * Returns the letters between an "@" and the caret, or undefined if the caret is not at the end of an "@"
 * word.
 */
export function mentionKeyword(text: string, caret: number): string | undefined {
  if (/^\w/.test(text.slice(caret))) return undefined
  const word = text.slice(0, caret).split(/\s/).at(-1) ?? ''
  return word.match(RegexHelper.MENTION_REG)?.[0].slice(1)
}

export type WrittenText = { text: string; caret: number }

/** An account name before the caret, such as "@lan.tran". Only the part before its dot is searched for. */
const ACCOUNT = /(@[a-z\d]+)\.[a-z\d.]*$/i

/** Replaces the "@" word before the caret with the name. */
export function insertMention({ text, caret }: WrittenText, name: string): WrittenText {
  const before = text.slice(0, caret).replace(ACCOUNT, '$1')
  const after = text.slice(caret)
  const typed = before.match(RegexHelper.MENTION_REG)?.at(-1)
  // An earlier "@" without letters may just mean "at".
  const from = typed === '@' ? before.lastIndexOf(typed) : 0
  const start = before.replace(RegexHelper.MENTION_REG, (word, place) =>
    word === typed && place >= from ? name : word,
  )
  const whole = start + after + (after.startsWith(' ') ? '' : ' ')
  return { text: whole, caret: start.length + (whole[start.length] === ' ' ? 1 : 0) }
}

/**
 * Deletes the whole name when the user deletes its last letter at the end of the text. Returns undefined if
 * the edit stays as it is.
 */
export function deleteMention(
  text: string,
  { start, end }: TextSelection,
  edited: string,
  names: string[],
): WrittenText | undefined {
  // A selection has already been deleted or replaced as a whole.
  if (start !== end || edited.length >= end) return undefined
  const before = text.slice(0, end)
  const name = longestFirst(names).find((known) => known && before.endsWith(known))
  if (!name) return undefined
  const caret = end - name.length
  return { text: text.slice(0, caret) + text.slice(end), caret }
}
