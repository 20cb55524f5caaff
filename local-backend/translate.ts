import { LANGS, type Lang, type Texts } from './seed/languages'

const HASHTAG = /#[\p{L}\p{M}\p{N}_]+/gu
const MARKER = '@__@'
const EDGES = /^(\s*)([\s\S]*?)(\s*)$/

/** The demo texts with their translations. A text in any language finds the others, ignoring hashtags. */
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
 * Replaces the translation service. Translates the texts of the demo data line by line, and returns unknown
 * lines unchanged. Tags, mentions and hashtag markers are kept.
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
