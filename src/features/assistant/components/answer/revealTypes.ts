import type { ComponentType, ReactNode } from 'react'

export type RevealContainerProps = {
  /** The answer is still arriving. */
  animate: boolean
  children: ReactNode
}

export type RevealContainer = ComponentType<RevealContainerProps>
