/** Width of the round thumb. */
export const THUMB = 16

const limit = (offset: number, width: number) => Math.max(0, Math.min(offset, width - THUMB))

/** Where the thumb stands on a bar that is `width` wide: its right edge marks what was played. */
export const seekBar = {
  limit,
  offsetAt: (fraction: number, width: number) => limit(fraction * width - THUMB, width),
  /** Both ends of the bar can be reached: the left one is the start, the right one the end. */
  secondsAt: (offset: number, width: number, duration: number) =>
    width > THUMB ? (offset / (width - THUMB)) * duration : 0,
}

/** Minutes and seconds; the minutes run on past the hour. */
export function formatPlayTime(seconds: number) {
  const whole = Number.isFinite(seconds) ? Math.round(seconds) : 0
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`
}
