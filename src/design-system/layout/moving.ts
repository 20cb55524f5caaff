import type { ComponentType, ReactNode } from 'react'

/** A child of a row or column that glides to its new place when its neighbours come or go. */
export type MovingView = ComponentType<{ children: ReactNode }>
