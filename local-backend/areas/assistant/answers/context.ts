import type { Lang } from '../../../seed/languages'
import type { ServerPerson } from '../../../seed/people'
import type { Random } from '../../../seed/random'

/** What an answer may draw on. */
export interface Context {
  lang: Lang
  person: ServerPerson
  people: ServerPerson[]
  media: (path: string) => string
  random: Random
}
