import type { ComponentType } from 'react'

export type ScreenLoader = () => Promise<{ default: ComponentType<any> }>

let table: Partial<Record<string, ScreenLoader>> = {}

/** The composition hands in where the screens' code lies, so that the navigators know no feature. */
export const provideScreens = (screens: typeof table) => {
  table = screens
}

const placeholder: ScreenLoader = () => import('./PlaceholderScreen')

const loaded = new Map<string, ComponentType<any>>()

export const loadedScreen = (name: string) => loaded.get(name)

/** Fetches a screen's code; from then on the screen is drawn at once. */
export async function loadScreen(name: string) {
  const load = table[name] ?? placeholder
  loaded.set(name, (await load()).default)
}
