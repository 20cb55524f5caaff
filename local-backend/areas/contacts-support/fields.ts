import type { Lang, Texts } from '../../seed/languages'

/** The suffix of a field's name for each language. */
export const ENDINGS: Record<Lang, string> = {
  en: 'EN',
  vi: '',
  zhCn: 'ZhCn',
  th: 'Th',
  zhTw: 'ZhTw',
  id: 'Id',
}

export const fields = (name: string, texts: Texts) =>
  Object.fromEntries(Object.entries(texts).map(([lang, text]) => [name + ENDINGS[lang as Lang], text]))
