/** The score for a finger at `position`: the number of stars that start left of it, at least 1. */
export const scoreAt = (position: number, edges: readonly number[]) =>
  Math.max(1, edges.filter((edge) => edge < Math.max(position, 1)).length)
