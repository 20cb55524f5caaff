import type { Lang } from '../../../seed/languages'
import type { ServerPerson } from '../../../seed/people'
import type { Random } from '../../../seed/random'

/** The data from which answers are made. */
export interface Context {
  lang: Lang
  person: ServerPerson
  people: ServerPerson[]
  media: (path: string) => string
  random: Random
}
