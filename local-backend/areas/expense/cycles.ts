/** The month to which an expense belongs, in local time. Later months have higher ids. */
export type Cycle = { id: number; name: string }

export function cycleOf(time: number): Cycle {
  const day = new Date(time)
  return {
    id: day.getFullYear() * 12 + day.getMonth(),
    name: day.toLocaleDateString('en', { month: 'long', year: 'numeric' }),
  }
}

/** The middle of the month, which is in the same month in every time zone. */
export const middleOf = ({ id }: Pick<Cycle, 'id'>) => Date.UTC(Math.floor(id / 12), id % 12, 15)
