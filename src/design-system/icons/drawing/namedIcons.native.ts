import { allIcons } from './allIcons'
import type { IconComponent } from './types'

/** On phones every icon is part of the app. */
export const namedIcons: Readonly<Record<string, IconComponent>> = allIcons
export const loadNamedIcons = () => Promise.resolve(namedIcons)
