import { autorun } from 'mobx'

// The theme has no sixth numbered shade: that place is `primary`, so the server's sixth lands one step darker.
const serverKeys = {
  primary_1: '--ep-primary-1',
  primary_2: '--ep-primary-2',
  primary_3: '--ep-primary-3',
  primary_4: '--ep-primary-4',
  primary_5: '--ep-primary-5',
  primary_7: '--ep-primary-6',
  primary: '--ep-primary-color',
} as const

type ServerKey = (typeof serverKeys)[keyof typeof serverKeys]
type ServerColors = Partial<Record<ServerKey, string | null>>
export type PersonalShades = Partial<Record<keyof typeof serverKeys, string>>

/** The shades that the server sets; the others keep their built-in value. */
const personalShades = (colors: ServerColors): PersonalShades =>
  Object.fromEntries(
    Object.entries(serverKeys).flatMap(([shade, key]) => (colors[key] ? [[shade, colors[key]]] : [])),
  )

/**
 * Calls `rewrite` with the company's shades now and whenever they change. They stay after a sign-out: the sign-in page
 * is the company's as well. They replace entries of the built-in theme, not of the current one.
 */
export const followPersonalTheme = (
  store: { theme: { colors: ServerColors | null } | null },
  rewrite: (shades: PersonalShades) => void,
) =>
  autorun(() => {
    const colors = store.theme?.colors
    if (colors) rewrite(personalShades(colors))
  })
