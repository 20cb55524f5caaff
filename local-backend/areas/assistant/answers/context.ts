import type { Lang } from '../../../seed/languages'
import type { ServerPerson } from '../../../seed/people'
import type { Random } from '../../../seed/random'

/** The data from which answers are made. */
export interface Context {
  lang: Lang
  person: ServerPerson
  people: ServerPerson[]
  /** The days of annual leave that the person has left. */
  leaveLeft: number
  /** What the person has spent in each of the last months, in VND. */
  expenses: { month: number; total: number }[]
  media: (path: string) => string
  random: Random
}
