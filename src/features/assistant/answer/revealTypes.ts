import type { ComponentType, ReactNode } from 'react'

export type RevealContainerProps = {
  /** The answer is still arriving. */
  animate: boolean
  /** The answer arrived while the chat was open, even if all at once. */
  startsLive: boolean
  /** The user has already seen the current text, so only new text is revealed gradually. */
  startsAtEnd: boolean
  /** Called when the answer is complete and fully revealed. */
  onUncovered: () => void
  children: ReactNode
}

export type RevealContainer = ComponentType<RevealContainerProps>
