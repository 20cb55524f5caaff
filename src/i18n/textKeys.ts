import type { TextTable } from './tables/en'

type Path<Table, Start extends string> = {
  [Key in keyof Table & string]: Table[Key] extends string
    ? `${Start}${Key}`
    : Path<Table[Key], `${Start}${Key}.`>
}[keyof Table & string]

/** A key without its plural or context suffix: "days_one" is looked up as "days". */
type Plain<Key extends string> = Key extends `${infer Base}_${infer Form}`
  ? Base | (Form extends `${infer Context}_${'one' | 'other' | 'zero'}` ? `${Base}_${Context}` : never)
  : never

type Full = Path<TextTable, ''>

/** The keys of all texts of the app, as `translate` and every `tx…` property take them. */
export type TextKey = Full | Plain<Full>

/**
 * For texts that may or may not be translation keys, such as labels from the server. Other texts are shown
 * unchanged.
 */
export const keyOrText = (text: string) => text as TextKey
