import type { ComponentType } from 'react'

export type ScreenLoader = () => Promise<{ default: ComponentType<any> }>

let table: Partial<Record<string, ScreenLoader>> = {}

/** The composition hands in where the screens' code lies, so that the navigators know no feature. */
export const provideScreens = (screens: typeof table) => {
  table = screens
}

const placeholder: ScreenLoader = () => import('./PlaceholderScreen')

export const loaderOf = (name: string) => table[name] ?? placeholder
