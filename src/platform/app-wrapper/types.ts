import type { ComponentType } from 'react'

/** Puts the over-the-air update service around the root component. */
export type WrapApp = (component: ComponentType) => ComponentType
