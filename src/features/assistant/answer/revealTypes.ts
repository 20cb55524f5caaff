import type { ComponentType, ReactNode } from 'react'

export type RevealContainerProps = {
  /** The answer is still arriving. */
  animate: boolean
  /** It has come while somebody waited for it, though perhaps all at once. */
  startsLive: boolean
  /** What has arrived by now was read before: only what comes is uncovered. */
  startsAtEnd: boolean
  /** All that has come can be seen, and nothing more will come. */
  onUncovered: () => void
  children: ReactNode
}

export type RevealContainer = ComponentType<RevealContainerProps>
