import type { ComponentType, ReactNode } from 'react'

type Props = {
  /** Identifies the current content: a new value animates the change of height. */
  shown: number
  /** In milliseconds. Applies only in browsers. */
  duration?: number
  children: ReactNode
}

/** A box that animates its height when its content changes. */
export type ResizingView = ComponentType<Props>
