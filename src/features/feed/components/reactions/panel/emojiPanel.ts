import { Spacing } from '@/design-system/theme/tokens'

// The sizes and animation values of the panel. On phones these functions run on the UI thread.

export const EMOJI_SIZE = 35
export const EMOJI_MIN_SCALE = 1
export const EMOJI_MAX_SCALE = 1.3
/** How far the focused emoji grows on each side. */
export const EMOJI_SCALE_MARGIN = ((EMOJI_MAX_SCALE - EMOJI_MIN_SCALE) * EMOJI_SIZE) / 2
export const EMOJI_HORIZONTAL_FOCUS_SPACING = 4
export const EMOJI_SPACING = Spacing.XS
export const EMOJI_PANEL_DURATION = 150

/** How far the other emojis move aside for the focused one. */
export const FOCUS_SHIFT = EMOJI_SCALE_MARGIN + EMOJI_HORIZONTAL_FOCUS_SPACING

/** The spring of all animations that follow the focus. */
export const FOCUS_SPRING = { mass: 1, stiffness: 420, damping: 28 }

/** The number of frames in the image of each reaction, and the duration of a frame. */
export const STRIPS = {
  like: { frames: 51, frameMs: 33 },
  love: { frames: 73, frameMs: 34 },
  wow: { frames: 73, frameMs: 33 },
  haha: { frames: 51, frameMs: 33 },
  celebrate: { frames: 28, frameMs: 32 },
  insightful: { frames: 72, frameMs: 33 },
}
export type StripId = keyof typeof STRIPS

/** Returns how far an emoji moves to the side for the focused one. */
export function shiftOf(index: number, focused: number | null) {
  'worklet'
  if (focused === null || focused === index) return 0
  return index < focused ? -FOCUS_SHIFT : FOCUS_SHIFT
}

/** `progress` is 0 without focus and 1 with focus. The emoji moves up fast at first, then slowly. */
export function emojiPose(progress: number) {
  'worklet'
  const scale = EMOJI_MIN_SCALE + progress * (EMOJI_MAX_SCALE - EMOJI_MIN_SCALE)
  return { scale, y: progress < 0.2 ? -50 * progress : -10 - 12.5 * (progress - 0.2) }
}

/** The name moves up from the emoji and becomes visible only near the end. */
export function namePose(progress: number) {
  'worklet'
  const opacity = Math.min(1, Math.max(0, (progress - 0.6) / 0.4))
  return { scale: Math.max(0, progress), y: -(EMOJI_SIZE + 40) * progress, opacity }
}

/** The horizontal scale of the panel, which is wider while an emoji is focused. */
export function panelStretch(focused: number | null, rowWidth: number) {
  'worklet'
  return focused === null || !rowWidth ? 1 : 1 + (2 * FOCUS_SHIFT) / rowWidth
}
