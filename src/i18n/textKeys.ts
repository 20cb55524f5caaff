import type { TextTable } from './tables/en'

type Path<Table, Start extends string> = {
  [Key in keyof Table & string]: Table[Key] extends string
    ? `${Start}${Key}`
    : Path<Table[Key], `${Start}${Key}.`>
}[keyof Table & string]

/** A key without what the counted and contextual forms add to it: "days_one" is asked for as "days". */
type Plain<Key extends string> = Key extends `${infer Base}_${infer Form}`
  ? Base | (Form extends `${infer Context}_${'one' | 'other' | 'zero'}` ? `${Base}_${Context}` : never)
  : never

type Full = Path<TextTable, ''>

/** The keys of all texts of the app, as `translate` and every `tx…` property take them. */
export type TextKey = Full | Plain<Full>

/** For places that show a key's text or, when it is none, the text itself: a label from the server, say. */
export const keyOrText = (text: string) => text as TextKey
