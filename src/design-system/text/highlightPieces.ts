import { escapeRegExp } from '@/foundation/helpers/plainText'

export type Piece = { text: string; highlighted: boolean }

function finder(words: string[]) {
  // Longest word first: the pattern "an|ant" would match only the "an" of "ant".
  const longestFirst = [...words].sort((a, b) => b.length - a.length)
  return new RegExp(longestFirst.join('|'), 'gi')
}

/** Splits a sentence into the given words, ignoring case, and the text between them. */
export function highlightPieces(sentence: string, words: string[], autoEscape = true): Piece[] {
  const wanted = words.filter(Boolean)
  if (!sentence || !wanted.length) return [{ text: sentence, highlighted: false }]
  const pieces: Piece[] = []
  let end = 0
  for (const { 0: found, index } of sentence.matchAll(
    finder(autoEscape ? wanted.map(escapeRegExp) : wanted),
  )) {
    if (!found) continue
    if (index > end) pieces.push({ text: sentence.slice(end, index), highlighted: false })
    pieces.push({ text: found, highlighted: true })
    end = index + found.length
  }
  if (end < sentence.length) pieces.push({ text: sentence.slice(end), highlighted: false })
  return pieces
}
