import type { ComponentType, ReactNode } from 'react'

/** A box that grows or shrinks gradually when what it shows changes. `shown` names what is shown. */
export type ResizingView = ComponentType<{ shown: number; children: ReactNode }>
