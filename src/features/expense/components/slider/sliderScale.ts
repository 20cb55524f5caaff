type Range = { min: number; max: number }

/** Where a value stands on a track of that width. A range of one value spans the whole track. */
export function placeOf(value: number, { min, max }: Range, width: number) {
  'worklet'
  return max > min ? ((value - min) / (max - min)) * width : 0
}

/** The step next to a place on the track; halves count up. */
export function valueAt(place: number, { min, max }: Range, width: number, step: number) {
  'worklet'
  if (max <= min || width <= 0) return min
  return Math.round(((place / width) * (max - min) + min) / step) * step
}
