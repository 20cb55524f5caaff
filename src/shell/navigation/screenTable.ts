import type { ComponentType } from 'react'
import type { RouteName } from '@/foundation/navigation/routeParams'
import type { ScreenLoader, ScreenSource } from '@/foundation/registries/areas'

const loaders = new Map<string, ScreenLoader>()

/**
 * Registers the loaders of all screens. The composition calls this, so that the navigators import no feature.
 */
export function provideScreens(screens: Record<RouteName, ScreenSource>) {
  for (const [name, source] of Object.entries(screens)) if (source !== 'inside') loaders.set(name, source)
}

const loaded = new Map<string, ComponentType<any>>()

export const loadedScreen = (name: string) => loaded.get(name)

/**
 * Loads the code of screens before they open and calls their `preload`. Used for the first screens, while the
 * app is still being set up.
 */
export function loadAhead(names: string[]) {
  for (const name of names.filter((each) => loaders.has(each))) {
    loadScreen(name)
      .then((screen) => screen.preload?.())
      .catch(() => undefined)
  }
}

/** Loads the code of a screen. After that, the screen renders at once. */
export async function loadScreen(name: string) {
  const screen = await loaders.get(name)!()
  loaded.set(name, screen.default)
  return screen
}
