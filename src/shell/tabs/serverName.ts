import type { MenuItem } from './tabBarConfig'

type Named = { nameDefault?: string | null; translations?: MenuItem['translations'] }

/** The name that the company gave a menu entry, in the app language when there is one. */
export function serverName({ nameDefault, translations }: Named, language: string) {
  const code = language.toLowerCase()
  const translation = translations?.find((each) => each.language?.toLowerCase() === code)
  return translation?.name || nameDefault || undefined
}
