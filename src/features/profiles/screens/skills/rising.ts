import type { ComponentType, ReactNode } from 'react'

/** Moves a row up as it appears and, on phones, as it disappears. */
export type RisingView = ComponentType<{ children: ReactNode }>
