import type { Lang } from '../../seed/languages'
import { createRandom } from '../../seed/random'
import { WIKI_FOLDERS } from './folders'
import { documentAddress, lineHtml, pageHtml } from './pageHtml'
import { CRAFT } from './texts/craft'
import { IT } from './texts/it'
import { OFFICES_AND_TRAVEL } from './texts/offices'
import { PEOPLE } from './texts/people'
import { RULES } from './texts/rules'

interface DocumentText {
  lang: Lang
  title: string
  briefContent: string
  highlight: string
}

export interface WikiDocument {
  id: string
  folder: string
  /** Id of a wiki type. */
  type: string
  picture: string
  texts: DocumentText[]
  isPick: boolean
  /** Words by which the search also finds the document, although its texts lack them. */
  searchWords: string
  /** The support services for questions about the document. */
  ask: string[]
  /** Forms of the portal. */
  requests: string[]
  files: string[]
  /** To whom the document applies. Empty for everyone. */
  applyFor: { keyName: string; value: (string | { value: string })[] }[]
  /** The support service to contact if the user may not read the document. */
  refusedBy?: string
  expiredBy?: string
  view: number
  like: number
  dislike: number
}

const folderOf = (id: string) => WIKI_FOLDERS.find((folder) => folder.id === id)

/** The path to a folder: its type, its parent folders and the folder itself. */
export function pathTo(id: string): string[] {
  const folder = folderOf(id)
  return folder ? [...pathTo(folder.parent), id] : [id]
}

const listed = (value?: string) => value?.split(',') ?? []

/** Parses words such as "pick ask=it,people" into names and values. */
const factsOf = (words: string) =>
  new Map(
    words.split(' ').flatMap((word): [string, string][] => {
      const [name = '', value = ''] = word.split('=')
      return name ? [[name, value]] : []
    }),
  )

function conditionOf(rule: string | undefined): WikiDocument['applyFor'] {
  if (!rule) return []
  const [keyName = '', values = ''] = rule.split(':')
  const value = values.split(',')
  return [{ keyName, value: keyName === 'seniorityYear' ? value.map((each) => ({ value: each })) : value }]
}

type Source = { title: string; highlight: string; body: string; lang: Lang }

function sourcesOf(entry: string): Source[] {
  return entry
    .split(/^-- /m)
    .slice(1)
    .map((part) => {
      const [lang = '', title = '', highlight = '', ...body] = part.split('\n')
      return {
        lang: lang.trim() as Lang,
        title: title.replace(/^# /, ''),
        highlight: highlight.replace(/^! /, ''),
        body: body.join('\n'),
      }
    })
}

const entriesOf = (table: string) => table.split(/^== /m).slice(1)

/** Joins all English documents of a table into one, as chapters. */
const wholeOf = (table: string) =>
  entriesOf(table)
    .flatMap((entry) => sourcesOf(entry).filter(({ lang, body }) => lang === 'en' && body.trim()))
    .map(({ title, highlight, body }) => `# ${title}\n\n*${highlight}*\n\n${body}`)
    .join('\n\n')

const TABLES = [PEOPLE, IT, RULES, OFFICES_AND_TRAVEL, CRAFT]

/** The title and URL of a document, for references to it. */
export function documentLink(id: string, lang: Lang) {
  const entry = TABLES.flatMap(entriesOf).find((each) => each.startsWith(`${id} |`)) ?? ''
  const texts = sourcesOf(entry)
  const { title = id } = texts.find((text) => text.lang === lang) ?? texts[0] ?? {}
  return { title, url: documentAddress(id) }
}

/** All documents, in the order of the tables. */
export function seedDocuments(media: (path: string) => string): WikiDocument[] {
  const random = createRandom(73)
  return TABLES.flatMap((table) =>
    entriesOf(table).map((entry): WikiDocument => {
      const [id = '', folder = '', picture = '', words = '', searchWords = ''] = (entry.split('\n')[0] ?? '')
        .split('|')
        .map((cell) => cell.trim())
      const facts = factsOf(words)
      const like = random.int(3, 180)
      return {
        id,
        folder,
        type: pathTo(folder)[0] ?? '',
        picture,
        texts: sourcesOf(entry).map(({ lang, title, highlight, body }) => ({
          lang,
          title,
          highlight: lineHtml(highlight),
          briefContent: pageHtml(facts.has('whole') ? wholeOf(table) : body, media),
        })),
        isPick: facts.has('pick'),
        searchWords,
        ask: listed(facts.get('ask')).map((service) => `service-${service}`),
        requests: listed(facts.get('request')),
        files: listed(facts.get('files')),
        applyFor: conditionOf(facts.get('for')),
        refusedBy: facts.get('refused'),
        expiredBy: facts.get('expired'),
        view: like * random.int(6, 30),
        like,
        dislike: random.int(0, 9),
      }
    }),
  )
}
