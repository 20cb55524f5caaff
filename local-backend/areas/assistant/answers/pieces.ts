import type { Random } from '../../../seed/random'

/** Blocks and tables, which are sent in larger pieces, cut at any position. */
const STRUCTURED = /(====\w+====[\s\S]*?====END_\w+====|<table[\s\S]*?<\/table>|(?:^\|.*\n?)+)/m

const cut = (text: string, random: Random, shortest: number, longest: number) => {
  const letters = Array.from(text)
  const parts: string[] = []
  while (letters.length) parts.push(letters.splice(0, random.int(shortest, longest)).join(''))
  return parts
}

/** Splits a text into the pieces in which it is streamed, of a few words each. */
export function piecesOf(text: string, random: Random): string[] {
  return text.split(STRUCTURED).flatMap((part, index) => {
    if (index % 2) return cut(part, random, 24, Math.max(90, part.length / 60))
    const pieces: string[] = []
    let words = 0
    for (const word of part.match(/\s*\S+|\s+$/g) ?? []) {
      // Split languages without spaces after every few letters.
      if (word.length > 24) pieces.push(...cut(word, random, 3, 8))
      else if (words > 0) {
        pieces.push(`${pieces.pop()}${word}`)
        words -= 1
      } else {
        pieces.push(word)
        words = random.int(1, 3)
      }
    }
    return pieces
  })
}
