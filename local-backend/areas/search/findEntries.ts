import { fold } from '../../fold'
import type { Entry } from './sources'

export type Filter = Record<string, string | string[]>

/** Without accents and hyphens, so that "wifi" finds "Wi-Fi". */
const plain = (text: string) => fold(text).replaceAll('-', '')

const asList = (value: string | string[]) =>
  (Array.isArray(value) ? value : [value]).map((each) => fold(String(each)))

const passes = ({ facets }: Entry, filter: Filter) =>
  Object.entries(filter).every(([key, wanted]) => {
    const values = asList(wanted)
    return !values.length || (facets[key] ?? []).some((value) => values.includes(fold(value)))
  })

const START = '(?<!\\w)'
const END = '(?!\\w)'
const escaped = (text: string) => text.replace(/\W/g, '\\$&')

/**
 * Finds the entries that contain every word of the text, ignoring accents and hyphens. A short word has to start
 * a word: "in" finds "Internet", but not "printing". In Chinese and Thai, which have no spaces, it may be anywhere.
 * Titles come first, and whole words before parts of words.
 */
export function findEntries(entries: Entry[], text: string, filter: Filter = {}) {
  const allowed = entries.filter((entry) => passes(entry, filter))
  const words = plain(text).split(/\s+/).filter(Boolean)
  if (!words.length) return allowed
  const patterns = words.map((word) => new RegExp((word.length > 3 ? '' : START) + escaped(word)))
  const whole = new RegExp(START + escaped(words.join(' ')) + END)
  const isIn = (place: string) => patterns.every((pattern) => pattern.test(place))
  return allowed
    .flatMap((entry) => {
      const title = plain(entry.title)
      const all = `${title} ${plain(entry.words.join(' '))}`
      return isIn(all) ? [{ entry, rank: (isIn(title) ? 0 : 2) + (whole.test(all) ? 0 : 1) }] : []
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
