/** Width of the round thumb. */
export const THUMB = 16

const limit = (offset: number, width: number) => Math.max(0, Math.min(offset, width - THUMB))

/**
 * Converts between playback position and the thumb's offset on a bar of the given width. The thumb's right
 * edge marks the played part.
 */
export const seekBar = {
  limit,
  offsetAt: (fraction: number, width: number) => limit(fraction * width - THUMB, width),
  /** The leftmost position of the thumb is the start of the video, the rightmost one the end. */
  secondsAt: (offset: number, width: number, duration: number) =>
    width > THUMB ? (offset / (width - THUMB)) * duration : 0,
}

/** Minutes and seconds. After an hour the minutes continue, such as 75:10. */
export function formatPlayTime(seconds: number) {
  const whole = Number.isFinite(seconds) ? Math.round(seconds) : 0
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`
}
