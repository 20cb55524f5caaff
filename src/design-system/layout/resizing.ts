import type { ComponentType, ReactNode } from 'react'

type Props = {
  /** Names what is shown. */
  shown: number
  /** Milliseconds; a browser alone takes it. */
  duration?: number
  children: ReactNode
}

/** A box that grows or shrinks gradually when what it shows changes. */
export type ResizingView = ComponentType<Props>
