import { autorun } from 'mobx'

// The theme has no `primary_6`: `primary` takes that place, so the server's sixth colour becomes `primary_7`.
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
    Object.entries(serverKeys)
      // A value copied from a style sheet may begin with a space, which phones do not accept.
      .map(([shade, key]) => [shade, colors[key]?.trim()])
      .filter(([, color]) => color),
  )

/**
 * Calls `rewrite` with the company's colours now and whenever they change. They stay after a sign-out,
 * because the sign-in screen uses them too. `rewrite` must apply them to the built-in theme, not to the
 * current one.
 */
export const followPersonalTheme = (
  store: { theme: { colors: ServerColors | null } | null },
  rewrite: (shades: PersonalShades) => void,
) =>
  autorun(() => {
    const colors = store.theme?.colors
    if (colors) rewrite(personalShades(colors))
  })
