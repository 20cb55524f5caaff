/** The month for which an expense counts, as people here read their calendar. Numbered, so that the latest is the highest. */
export type Cycle = { id: number; name: string }

export function cycleOf(time: number): Cycle {
  const day = new Date(time)
  return {
    id: day.getFullYear() * 12 + day.getMonth(),
    name: day.toLocaleDateString('en', { month: 'long', year: 'numeric' }),
  }
}

/** The middle of the month, which lies in it everywhere on earth. */
export const middleOf = ({ id }: Cycle) => Date.UTC(Math.floor(id / 12), id % 12, 15)
