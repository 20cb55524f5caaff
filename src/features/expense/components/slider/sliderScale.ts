type Range = { min: number; max: number }

/** The position of a value on a track of this width. 0 if the range has only one value. */
export function placeOf(value: number, { min, max }: Range, width: number) {
  'worklet'
  return max > min ? ((value - min) / (max - min)) * width : 0
}

/** The value of the step nearest to a position on the track. Halves round up. */
export function valueAt(place: number, { min, max }: Range, width: number, step: number) {
  'worklet'
  if (max <= min || width <= 0) return min
  return Math.round(((place / width) * (max - min) + min) / step) * step
}
