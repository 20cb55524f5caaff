import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { PlainText, type PlainTextProps } from './PlainText'
import { type MultilangOptions, translate } from './translate'

export type MultilangTextProps = Omit<PlainTextProps, 'children'> & {
  multilangKey: TextKey
  multilangOptions?: MultilangOptions
}

/** A translated text that re-renders when the app language changes. */
export function MultilangText({ multilangKey, multilangOptions, ...rest }: MultilangTextProps) {
  useLanguage()
  return PlainText({ ...rest, children: translate(multilangKey, multilangOptions) })
}
