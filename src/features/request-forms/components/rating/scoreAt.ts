/** How many stars a finger at `position` has reached. There is no score below 1. */
export const scoreAt = (position: number, edges: readonly number[]) =>
  Math.max(1, edges.filter((edge) => edge < Math.max(position, 1)).length)
