import type { ComponentType } from 'react'

/** Wraps the root component in the over-the-air update service. */
export type WrapApp = (component: ComponentType) => ComponentType
