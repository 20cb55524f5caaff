/** From three o'clock on, clockwise, in degrees. */
export const pointAt = (angle: number, radius: number, centre: number) => {
  'worklet'
  const radians = (angle * Math.PI) / 180
  return { x: centre + radius * Math.cos(radians), y: centre + radius * Math.sin(radians) }
}
