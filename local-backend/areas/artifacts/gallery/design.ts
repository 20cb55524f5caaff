import { type Lang, texts } from '../../../seed/languages'

export type Kind = 'chart' | 'diagram' | 'page' | 'app'

export interface Made {
  title: string
  artifactType: string
  variant: string | null
  content: string
}

/** An artifact that the assistant can build, in any language. */
export interface Design {
  name: string
  kind: Kind
  make(lang: Lang, scripts: string): Made
}

/** The text of one language from a row "en|vi|zhCn|th|zhTw|id". A single text is used for all languages. */
export const inLang = (row: string, lang: Lang) => texts(row)[lang] ?? row.split('|')[0]

/** A row whose texts are lists: "Mon,Tue|T2,T3|…". */
export const listIn = (row: string, lang: Lang) => inLang(row, lang).split(',')

export type Words = Record<string, string>

/** Rows by name, a line each: "title   Hello|Xin chào|…". */
export const wordsIn = (table: string, lang: Lang): Words =>
  Object.fromEntries(
    table
      .trim()
      .split('\n')
      .map((line) => {
        const [, name = '', row = ''] = /^(\w+)\s+(.*)$/.exec(line) ?? []
        return [name, inLang(row, lang)]
      }),
  )
