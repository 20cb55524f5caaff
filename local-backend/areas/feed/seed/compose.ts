import { CITIES } from '../../../seed/cities'
import { LANGS, type Lang, type Texts, texts } from '../../../seed/languages'
import type { Office } from '../../../seed/people-table'
import type { Random } from '../../../seed/random'
import { CLOSINGS } from '../texts/closings'
import { THEMES, type Theme } from '../texts/themes'

const LOCALES: Record<Lang, string> = { en: 'en', vi: 'vi', zhCn: 'zh-CN', th: 'th', zhTw: 'zh-TW', id: 'id' }
/** Monday to Friday. */
const DAYS = [1, 2, 3, 4, 5].map((date) =>
  Object.fromEntries(
    LANGS.map((lang) => {
      const options = { weekday: 'long', timeZone: 'UTC' } as const
      return [lang, new Date(Date.UTC(2024, 0, date)).toLocaleDateString(LOCALES[lang], options)]
    }),
  ),
)
const TAGS: Record<Theme, string[]> = {
  launch: ['#WhatsNew', '#Release'],
  customers: ['#CustomersFirst', '#Stories'],
  outing: ['#TeamDay', '#Outside'],
  food: ['#LunchClub', '#Recipes'],
  learning: ['#LearningLab', '#StayCurious'],
  health: ['#MorningRun', '#Wellbeing'],
  workplace: ['#Workplace', '#OurOffice'],
  security: ['#StaySafe', '#ITNews'],
  welcome: ['#Welcome', '#NewHere'],
  green: ['#GreenWeek', '#SmallSteps'],
  celebration: ['#Celebrate', '#Thanks'],
  city: ['#PhotoWalk', '#OurCities'],
}

export const rowsOf = (table: string) => table.trim().split('\n').map(texts)

const themes = Object.fromEntries(
  Object.entries(THEMES).map(([theme, table]) => {
    const lines = table.trim().split('\n')
    const part = (mark: string) =>
      rowsOf(
        lines
          .filter((line) => line.startsWith(mark))
          .map((line) => line.slice(2))
          .join('\n'),
      )
    return [theme, { openings: part('+'), details: part('-') }]
  }),
) as Record<Theme, { openings: Texts[]; details: Texts[] }>
const closings = rowsOf(CLOSINGS)

const join = (parts: Texts[]): Texts =>
  Object.fromEntries(
    LANGS.map((lang) => [lang, parts.map((part) => part[lang]).join(lang.startsWith('zh') ? '' : ' ')]),
  )

/** Picks items at random, but repeats none before all others of the list were used. */
function createTurns(random: Random) {
  const piles = new Map<unknown, unknown[]>()
  return <T>(list: T[]): T => {
    const pile = piles.get(list)?.length ? (piles.get(list) as T[]) : random.shuffle(list)
    piles.set(list, pile)
    return pile.pop() as T
  }
}

export interface Composed {
  /** The paragraphs, each in every language. */
  paragraphs: Texts[]
  hashtags: string[]
  mentions: string[]
}

export function createComposer(random: Random) {
  const next = createTurns(random)

  return (theme: Theme, length: 'short' | 'medium' | 'long', someone: () => string): Composed => {
    const mentions: string[] = []
    const office = random.pick(Object.keys(CITIES) as Office[])
    const city = texts(CITIES[office])
    const day = random.pick(DAYS)
    const number = String(random.int(3, 48))
    const fill = (part: Texts): Texts => {
      const name = part.en?.includes('{name}') ? someone() : ''
      if (name) mentions.push(name)
      const entries = Object.entries(part) as [Lang, string][]
      return Object.fromEntries(
        entries.map(([lang, text]) => [
          lang,
          text
            .replaceAll('{city}', city[lang] ?? '')
            .replaceAll('{n}', number)
            .replaceAll('{name}', `{{${name}}}`)
            .replaceAll('{day}', day[lang] ?? ''),
        ]),
      )
    }
    const used = new Set<Texts>()
    const fresh = (parts: Texts[]) => {
      let part = next(parts)
      while (used.has(part)) part = next(parts)
      used.add(part)
      return fill(part)
    }
    const { openings, details } = themes[theme]
    const opening = fresh(openings)
    const detail = () => fresh(details)
    const closing = () => fresh(closings)
    const paragraphs = {
      short: () => [opening],
      medium: () =>
        random.chance(0.5) ? [join([opening, detail()])] : [opening, join([detail(), closing()])],
      long: () => [
        opening,
        join([detail(), detail()]),
        fresh(openings),
        join([detail(), fresh(openings)]),
        closing(),
      ],
    }[length]()
    return {
      paragraphs,
      hashtags: random.chance(0.4) ? random.sample(TAGS[theme], random.int(1, 2)) : [],
      mentions: [...new Set(mentions)],
    }
  }
}
