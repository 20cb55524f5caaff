import { LANGS, type Lang, type Texts } from './seed/languages'

const HASHTAG = /#[\p{L}\p{M}\p{N}_]+/gu
const MARKER = '@__@'
const EDGES = /^(\s*)([\s\S]*?)(\s*)$/

/** The demo texts in all their languages, found by any one of them. Hashtags count as markers. */
export class Translations {
  private known = new Map<string, Texts>()

  add(texts: Texts) {
    for (const text of Object.values(texts)) this.known.set(text.replace(HASHTAG, MARKER), texts)
  }

  find(line: string, to: Lang) {
    return this.known.get(line.replace(HASHTAG, MARKER))?.[to]?.replace(HASHTAG, MARKER)
  }
}

/**
 * Stands in for the translation service: knows every text of the demo data, line by line, and returns
 * what it doesn't know as it came. Tags, mentions and hashtag markers stay.
 */
export function translate(translations: Translations, text: string, to: string) {
  const code = to.replace(/[-_](\w)/, (_, letter: string) => letter.toUpperCase())
  const lang = LANGS.find((each) => each === code)
  if (!lang) return text
  return text
    .split(/(<[^>]*>|\n)/)
    .map((part) => {
      const [, before = '', line = '', after = ''] = EDGES.exec(part) ?? []
      return line ? before + (translations.find(line, lang) ?? line) + after : part
    })
    .join('')
}
