/** The language codes of the API. All tables of texts have the same order. */
export const LANGS = ['en', 'vi', 'zhCn', 'th', 'zhTw', 'id'] as const
export type Lang = (typeof LANGS)[number]
export type Texts = Partial<Record<Lang, string>>

/** "Hello|Xin chào|…" in the order of `LANGS`; empty places are left out. */
export const texts = (row: string): Texts =>
  Object.fromEntries(row.split('|').flatMap((text, i) => (text.trim() ? [[LANGS[i], text.trim()]] : [])))

export const mapTexts = <T>(from: Texts, wrap: (text: string) => T) =>
  Object.fromEntries(Object.entries(from).map(([lang, text]) => [lang, wrap(text)])) as Partial<
    Record<Lang, T>
  >
