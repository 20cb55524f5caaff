import type { ComponentType, ReactNode } from 'react'

/** A child of a row or column that moves to its new position with an animation when its siblings change. */
export type MovingView = ComponentType<{ children: ReactNode }>

/** In a row that wraps, a long text must wrap too instead of running off the screen. */
export const withinParent = { maxWidth: '100%' } as const
