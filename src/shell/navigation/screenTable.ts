import type { ComponentType } from 'react'
import type { ScreenLoader } from '@/foundation/registries/areas'

let table: Partial<Record<string, ScreenLoader>> = {}

/** The composition hands in where the screens' code lies, so that the navigators know no feature. */
export const provideScreens = (screens: typeof table) => {
  table = screens
}

const placeholder: ScreenLoader = () => import('./PlaceholderScreen')

const loaded = new Map<string, ComponentType<any>>()

export const loadedScreen = (name: string) => loaded.get(name)

/**
 * Begins with the screens that the app will open with, while it is still being set up: their code, and what a
 * screen's module asks for in `preload`.
 */
export function loadAhead(names: string[]) {
  for (const name of names.filter((each) => table[each])) {
    loadScreen(name)
      .then((screen) => screen.preload?.())
      .catch(() => undefined)
  }
}

/** Fetches a screen's code; from then on the screen is drawn at once. */
export async function loadScreen(name: string) {
  const load = table[name] ?? placeholder
  const screen = await load()
  loaded.set(name, screen.default)
  return screen
}
