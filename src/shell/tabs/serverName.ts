import type { MenuItem } from './tabBarConfig'

type Named = { nameDefault?: string | null; translations?: MenuItem['translations'] }

/** The name of a menu entry from the back end, in the app language if it is translated. */
export function serverName({ nameDefault, translations }: Named, language: string) {
  const code = language.toLowerCase()
  const translation = translations?.find((each) => each.language?.toLowerCase() === code)
  return translation?.name || nameDefault || undefined
}
