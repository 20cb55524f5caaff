import type { TFunction } from 'i18next'

export type MarkupPart = { text: string; tag?: string }

// Replaces "<" in interpolated values until the text has been split, so that a value never becomes markup.
const SHIELD = '\uE000'
const TAG = /<br\s*\/>|<(\w+)>([\s\S]*?)<\/\1>/g

const shield = (value: unknown) => (typeof value === 'string' ? value.replaceAll('<', SHIELD) : value)
const unshield = (text: string) => text.replaceAll(SHIELD, '<')

export function textWithMarkup(t: TFunction, key: string, options: Record<string, unknown>): string {
  return t(key, Object.fromEntries(Object.entries(options).map(([name, value]) => [name, shield(value)])))
}

/** Splits a text of `textWithMarkup` at its tags. */
export function splitMarkup(text: string): MarkupPart[] {
  const parts: MarkupPart[] = []
  let end = 0
  for (const match of text.matchAll(TAG)) {
    if (match.index > end) parts.push({ text: unshield(text.slice(end, match.index)) })
    parts.push({ text: unshield(match[2] ?? ''), tag: match[1] ?? 'br' })
    end = match.index + match[0].length
  }
  if (end < text.length) parts.push({ text: unshield(text.slice(end)) })
  return parts
}
