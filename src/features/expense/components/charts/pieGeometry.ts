/** The point on a circle at `angle`, in degrees clockwise from three o'clock. */
export const pointAt = (angle: number, radius: number, centre: number) => {
  'worklet'
  const radians = (angle * Math.PI) / 180
  return { x: centre + radius * Math.cos(radians), y: centre + radius * Math.sin(radians) }
}

/**
 * Moves ascending angles apart until neighbours on the circle have a distance of at least `gap` degrees, or
 * are evenly spread if the circle has too little space.
 */
export function spreadAngles(angles: readonly number[], gap: number) {
  const room = Math.min(gap, 360 / angles.length)
  const spread: number[] = []
  for (const angle of angles) spread.push(Math.max(angle, (spread.at(-1) ?? -room) + room))
  let end = spread[0] + 360
  for (let place = spread.length - 1; place > 0; place -= 1) {
    end = Math.min(spread[place], end - room)
    spread[place] = end
  }
  return spread
}
