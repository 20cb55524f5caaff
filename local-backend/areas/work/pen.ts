import type { Lang, Texts } from '../../seed/languages'
import type { ServerPerson } from '../../seed/people'
import type { Department } from '../../seed/people-table'
import type { Random } from '../../seed/random'
import type { Service, Task } from './tasks'

/** The values from which a seeded request is written. */
export type Pen = {
  random: Random
  lang: Lang
  media: (path: string) => string
  time: number
  id: number
  creator: ServerPerson
  assignee?: ServerPerson
  /** Whether the request has been decided. */
  isDone: boolean
}
type Written = Pick<Task, 'type' | 'title' | 'description' | 'metas'>
export type Recipe = {
  service: Service
  /** The department that handles such requests. */
  team: Department
  /** Whether such requests can be saved as drafts. */
  hasDrafts?: boolean
  /** Set for orders, which need no approval. */
  isOrder?: true
  write: (pen: Pen) => Written
}

export const DAY = 86_400_000

/** A random sentence in the writer's language. */
export const pick = ({ random, lang }: Pick<Pen, 'random' | 'lang'>, list: Texts[]) => {
  const words = random.pick(list)
  return words[lang] ?? words.en ?? ''
}
export const day = (time: number) => new Date(time).toISOString().slice(0, 10)
export const page = ({ id, media }: Pen, area: string) => media(`portal/${area}/detail/${id}`)
export const amount = (pen: Pen, from: number, to: number) => pen.random.int(from, to) * 10_000
export const grouped = (value: number) => value.toLocaleString('de-DE')

const FILES = ['travel-guide.pdf', 'team-day-plan.docx', 'quarter-numbers.xlsx', 'release-notes.txt']
export const files = (pen: Pen, nameKey: 'name' | 'file_name' | 'fileName') =>
  pen.random
    .sample(FILES, pen.random.int(1, 3))
    .map((name) => ({ [nameKey]: name, url: pen.media(`documents/${name}`) }))
