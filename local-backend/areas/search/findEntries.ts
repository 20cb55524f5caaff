import { fold } from '../../fold'
import type { Entry } from './sources'

export type Filter = Record<string, string | string[]>

const wordsOf = (text: string) => fold(text).split(/\s+/).filter(Boolean)

const asList = (value: string | string[]) =>
  (Array.isArray(value) ? value : [value]).map((each) => fold(String(each)))

const passes = ({ facets }: Entry, filter: Filter) =>
  Object.entries(filter).every(([key, wanted]) => {
    const values = asList(wanted)
    return !values.length || (facets[key] ?? []).some((value) => values.includes(fold(value)))
  })

/** Sort order: titles in which a word starts with the text, titles that contain it, then all others. */
function rankOf(title: string, text: string) {
  const place = ` ${title}`.indexOf(text)
  if (place < 0) return 2
  return ` ${title}`.includes(` ${text}`) ? 0 : 1
}

/** Finds the entries that contain every word of the text, ignoring accents. */
export function findEntries(entries: Entry[], text: string, filter: Filter = {}) {
  const words = wordsOf(text)
  return entries
    .filter((entry) => passes(entry, filter))
    .flatMap((entry) => {
      const title = fold(entry.title)
      const all = `${title} ${fold(entry.words.join(' '))}`
      return words.every((word) => all.includes(word))
        ? [{ entry, rank: rankOf(title, words.join(' ')) }]
        : []
    })
    .sort((one, other) => one.rank - other.rank)
    .map(({ entry }) => entry)
}

/** The options of each filter, the most frequent first. */
export function bucketsOf(entries: Entry[], keys: string[]) {
  const buckets = (key: string) => {
    const counts = new Map<string, number>()
    for (const value of entries.flatMap(({ facets }) => [...new Set(facets[key])])) {
      counts.set(value, (counts.get(value) ?? 0) + 1)
    }
    return [...counts]
      .sort(([, one], [, other]) => other - one)
      .map(([value, count]) => ({ key: value, doc_count: count }))
  }
  return Object.fromEntries(keys.map((key) => [`group_by_${key}`, { buckets: buckets(key) }]))
}

/** Takes the first item of each list, then the second, and so on, so that the first page has all sources. */
export const inTurns = <T>(lists: T[][]): T[] =>
  Array.from({ length: Math.max(0, ...lists.map((list) => list.length)) }).flatMap((_, place) =>
    lists.flatMap((list) => list.slice(place, place + 1)),
  )
