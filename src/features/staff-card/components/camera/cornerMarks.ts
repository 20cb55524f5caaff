/** The arm length of a corner bracket before the animation. */
const ARM = 40

export const POSITIONS = ['top-left', 'top-right', 'bottom-left', 'bottom-right'] as const
export type CornerPosition = (typeof POSITIONS)[number]

/**
 * The SVG path of one corner mark. With `progress` from 0 to 1 it changes from a bracket at the square's
 * corner to a quarter of the circle through all four corners. The origin is the square's top left corner.
 */
export function cornerPath(position: CornerPosition, progress: number, size: number) {
  'worklet'
  const radius = (size * Math.SQRT2) / 2
  const d = radius - size / 2
  const k = radius / 2 - d
  const isRight = position === 'top-right' || position === 'bottom-right'
  const isBottom = position === 'bottom-left' || position === 'bottom-right'
  const mix = (from: number, to: number) => from + (to - from) * progress

  // The coordinates below are those of the top left mark. They are mirrored for the other corners.
  const x = (value: number) => (isRight ? size - value : value)
  const y = (value: number) => (isBottom ? size - value : value)
  const side = [x(mix(0, -d)), y(mix(ARM, size / 2))]
  const level = [x(mix(ARM, size / 2)), y(mix(0, -d))]
  const sideHandle = [x(mix(0, -d)), y(mix(0, k))]
  const levelHandle = [x(mix(0, k)), y(mix(0, -d))]
  // This end of the bottom left mark moves ahead of the others during the animation.
  if (position === 'bottom-left') side[1] = mix(size - mix(ARM, size / 2), size / 2)

  const points = [side, sideHandle, levelHandle, level]
  if (position === 'top-right') points.reverse()
  const [start, ...curve] = points.map((point) => point.join(' '))
  return `M${start} C${curve.join(' ')}`
}

/** The marks fade while they close. */
export function cornerOpacity(progress: number) {
  'worklet'
  if (progress <= 0.3) return 1
  if (progress <= 0.9) return 1 - ((progress - 0.3) / 0.6) * 0.5
  return (1 - progress) * 5
}
