import type { ReactNode } from 'react'

export type ReactionBarProps = {
  /** What the button shows; it takes no touches itself. */
  children: ReactNode
  /** Receives the reaction chosen in the panel. */
  onSubmitReaction?: (id: string) => void
  /** A tap. */
  onPressAction?: () => void
}

export type ReactionBar = (props: ReactionBarProps) => ReactNode

/** How far around the button a press counts. */
export const REACH = { top: 8, bottom: 8, left: 25, right: 20 }
/** A shorter press is a tap, a longer one opens the panel: never both. */
export const HOLD_MS = 150
/** A finger that rests is never quite still. */
export const SLOP = 10
