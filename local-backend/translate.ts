import { LANGS, type Lang, type Texts, texts } from './seed/languages'

const HASHTAG = /#[\p{L}\p{M}\p{N}_]+/gu
const MARKER = '@__@'
const EDGES = /^(\s*)([\s\S]*?)(\s*)$/
const TAGS_MENTIONS_LINKS = /<[^>]*>|{{.*?}}|https?:\S+/g

const UNKNOWN = texts(
  'The demo cannot translate this text.|Bản demo không dịch được văn bản này.|演示版无法翻译这段文字。|ตัวสาธิตแปลข้อความนี้ไม่ได้|示範版無法翻譯這段文字。|Demo tidak dapat menerjemahkan teks ini.',
)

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
 * lines unchanged. If it knows none of them, it says so below. Tags, mentions and hashtag markers are kept.
 */
export function translate(translations: Translations, text: string, to: string) {
  const code = to.replace(/[-_](\w)/, (_, letter: string) => letter.toUpperCase())
  const lang = LANGS.find((each) => each === code)
  if (!lang) return text
  // Emoji, hashtags, mentions and links need no translation.
  let isKnown = !/\p{L}/u.test(text.replace(TAGS_MENTIONS_LINKS, ''))
  const translated = text
    .split(/(<[^>]*>|\n)/)
    .map((part) => {
      const [, before = '', line = '', after = ''] = EDGES.exec(part) ?? []
      const found = line && translations.find(line, lang)
      isKnown ||= Boolean(found)
      return found ? before + found + after : part
    })
    .join('')
  return isKnown ? translated : `${translated}\n(${UNKNOWN[lang]})`
}
