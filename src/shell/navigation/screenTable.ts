import type { ComponentType } from 'react'
import type { RouteName } from '@/foundation/navigation/routeParams'
import type { ScreenLoader, ScreenSource } from '@/foundation/registries/areas'

const loaders = new Map<string, ScreenLoader>()

/** The composition hands in where the screens' code lies, so that the navigators know no feature. */
export function provideScreens(screens: Record<RouteName, ScreenSource>) {
  for (const [name, source] of Object.entries(screens)) if (source !== 'inside') loaders.set(name, source)
}

const loaded = new Map<string, ComponentType<any>>()

export const loadedScreen = (name: string) => loaded.get(name)

/**
 * Begins with the screens that the app will open with, while it is still being set up: their code, and what a
 * screen's module asks for in `preload`.
 */
export function loadAhead(names: string[]) {
  for (const name of names.filter((each) => loaders.has(each))) {
    loadScreen(name)
      .then((screen) => screen.preload?.())
      .catch(() => undefined)
  }
}

/** Fetches a screen's code; from then on the screen is drawn at once. */
export async function loadScreen(name: string) {
  const screen = await loaders.get(name)!()
  loaded.set(name, screen.default)
  return screen
}
