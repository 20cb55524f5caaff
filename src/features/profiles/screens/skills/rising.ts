import type { ComponentType, ReactNode } from 'react'

/** A row that comes in, and on phones also goes, moving up. */
export type RisingView = ComponentType<{ children: ReactNode }>
