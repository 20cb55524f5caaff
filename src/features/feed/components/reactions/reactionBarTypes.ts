import type { ReactNode } from 'react'

export type ReactionBarProps = {
  /** The content of the button, which receives no touches itself. */
  children: ReactNode
  /** Receives the reaction chosen in the panel. */
  onSubmitReaction?: (id: string) => void
  /** Whether the user has reacted. Told to the screen readers of phones. */
  isChosen: boolean
  /** Called on a tap. */
  onPressAction?: () => void
}

export type ReactionBar = (props: ReactionBarProps) => ReactNode

/** The `hitSlop` of the button. */
export const REACH = { top: 8, bottom: 8, left: 25, right: 20 }
/** A shorter press is a tap. A longer one only opens the panel. */
export const HOLD_MS = 150
/** Smaller movements are ignored, because a resting finger is never quite still. */
export const SLOP = 10
