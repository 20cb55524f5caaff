import { Spacing } from '@/design-system/theme/tokens'

// The measures and poses of the panel. Phones run these functions on the thread that draws.

export const EMOJI_SIZE = 35
export const EMOJI_MIN_SCALE = 1
export const EMOJI_MAX_SCALE = 1.3
/** How far the focused emoji grows on each side. */
export const EMOJI_SCALE_MARGIN = ((EMOJI_MAX_SCALE - EMOJI_MIN_SCALE) * EMOJI_SIZE) / 2
export const EMOJI_HORIZONTAL_FOCUS_SPACING = 4
export const EMOJI_SPACING = Spacing.XS
export const EMOJI_PANEL_DURATION = 150

/** How far the others make room for the focused emoji. */
export const FOCUS_SHIFT = EMOJI_SCALE_MARGIN + EMOJI_HORIZONTAL_FOCUS_SPACING

/** Everything that follows the focus moves like this. */
export const FOCUS_SPRING = { mass: 1, stiffness: 420, damping: 28 }

/** By reaction: the frames of its picture, one below the other, and how long each shows. */
export const STRIPS = {
  like: { frames: 51, frameMs: 33 },
  love: { frames: 73, frameMs: 34 },
  wow: { frames: 73, frameMs: 33 },
  haha: { frames: 51, frameMs: 33 },
  celebrate: { frames: 28, frameMs: 32 },
  insightful: { frames: 72, frameMs: 33 },
}
export type StripId = keyof typeof STRIPS

/** The place to which an emoji moves aside. */
export function shiftOf(index: number, focused: number | null) {
  'worklet'
  if (focused === null || focused === index) return 0
  return index < focused ? -FOCUS_SHIFT : FOCUS_SHIFT
}

/** `progress` goes from 0, at rest, to 1, focused. The emoji leaps up first and then glides. */
export function emojiPose(progress: number) {
  'worklet'
  const scale = EMOJI_MIN_SCALE + progress * (EMOJI_MAX_SCALE - EMOJI_MIN_SCALE)
  return { scale, y: progress < 0.2 ? -50 * progress : -10 - 12.5 * (progress - 0.2) }
}

/** The name rises out of the emoji and shows only near the end of its way. */
export function namePose(progress: number) {
  'worklet'
  const opacity = Math.min(1, Math.max(0, (progress - 0.6) / 0.4))
  return { scale: Math.max(0, progress), y: -(EMOJI_SIZE + 40) * progress, opacity }
}

/** How much wider the panel is while an emoji is focused. */
export function panelStretch(focused: number | null, rowWidth: number) {
  'worklet'
  return focused === null || !rowWidth ? 1 : 1 + (2 * FOCUS_SHIFT) / rowWidth
}
