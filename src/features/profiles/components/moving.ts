import type { ComponentType, ReactNode } from 'react'

/** A child of a wrapping row that glides to its new place when its neighbours come or go. */
export type MovingView = ComponentType<{ children: ReactNode }>
