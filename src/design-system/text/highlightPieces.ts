import { escapeRegExp } from '@/foundation/helpers/plainText'

export type Piece = { text: string; highlighted: boolean }

function finder(words: string[]) {
  // The longest word first, so that a word inside another one does not cut it short.
  const longestFirst = [...words].sort((a, b) => b.length - a.length)
  return new RegExp(longestFirst.join('|'), 'gi')
}

/** Cuts a sentence into the given words, found in any letter case, and what lies between them. */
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
