import { EVENT_TEXTS } from './areas/feed/seed/attachments'
import { COMMENT_TEXTS } from './areas/feed/seed/comments'
import { seedConversations } from './areas/feed/seed/conversations'
import { planOne, seedPosts } from './areas/feed/seed/posts'
import type { Post } from './areas/feed/seed/social'
import { seedGroups } from './areas/groups-events/seedGroups'
import { seedMoreGroups } from './areas/groups-events/seedMoreGroups'
import { linkFromNews } from './areas/wiki/newsLink'
import { seedMenu } from './seed/menu'
import { type ServerPerson, seedPeople } from './seed/people'
import { createRandom } from './seed/random'
import { seedSkills } from './seed/skills'
import { Translations } from './translate'

interface StoredFile {
  bytes: Uint8Array
  name: string
}

export interface UserSetting {
  appLang: string
  lang: string
  currency: string
  dateFormat: string
  timeFormat: string
  theme: string
  birthday: string
  fullYear: string
  isNotifyBirthday: boolean
  isNotifyFullYear: boolean
}

const SIZES = {
  default: { posts: 720, connections: 38, groups: { posts: 12, cityPosts: 70 } },
  // The only member of each group is its administrator.
  empty: { posts: 0, connections: 0, groups: { posts: 0, cityPosts: 0 } },
  busy: { posts: 2400, connections: 60, groups: { posts: 60, cityPosts: 600 } },
}
export type Scenario = keyof typeof SIZES
export const SCENARIOS = Object.keys(SIZES) as Scenario[]

// Everyone uses the app in their mother tongue, except for the Vietnamese: the main demo user is one of them,
// and the demo should start in English.
const settingOf = ({ motherTongue }: ServerPerson): UserSetting => ({
  appLang: motherTongue === 'vi' ? 'en' : motherTongue,
  lang: motherTongue === 'vi' ? 'en' : motherTongue,
  currency: 'VND',
  dateFormat: 'DD/MM/YYYY',
  timeFormat: 'hh:mm',
  theme: 'light',
  birthday: 'DAY_MONTH',
  fullYear: 'DAY_YEAR',
  isNotifyBirthday: true,
  isNotifyFullYear: true,
})

/** Creates all data that users can change, for one scenario. `origin` is the address of the app's pages. */
export function createState(
  scenario: Scenario,
  media: (path: string) => string,
  origin = 'http://localhost',
) {
  const now = Date.now()
  const sizes = SIZES[scenario]
  const skills = seedSkills()
  const translations = new Translations()
  const people = seedPeople(media, skills, now, (texts) => translations.add(texts))
  const byId = new Map(people.map((person) => [person.userId, person]))
  const byDomain = new Map(people.map((person) => [person.domain, person]))

  // Each area has its own random generator, so that more data in one area does not change the others.
  const random = createRandom(11)
  const connections = new Map(
    people.map((person) => {
      const others = people.filter((other) => other !== person)
      const count = sizes.connections && random.int(14, sizes.connections)
      return [person.userId, new Set(random.sample(others, count).map((other) => other.userId))]
    }),
  )

  for (const texts of [...COMMENT_TEXTS, ...EVENT_TEXTS]) translations.add(texts)
  const groups = seedGroups(people, createRandom(23), media)
  const posts: Post[] = seedPosts({
    count: sizes.posts,
    people,
    groups,
    random: createRandom(5),
    media,
    now,
    onText: (texts) => translations.add(texts),
  })
  linkFromNews(posts)
  const designer = byDomain.get('linh.nguyen')
  if (designer) planOne(posts, designer, now)

  seedMoreGroups({
    people,
    groups,
    posts,
    media,
    now,
    sizes: sizes.groups,
    onText: (texts) => translations.add(texts),
  })
  seedConversations({ people, groups, connections, posts, media, now })

  let lastId = 0
  return {
    scenario,
    media,
    origin,
    skills,
    people,
    byId,
    byDomain,
    connections,
    settings: new Map(people.map((person) => [person.userId, settingOf(person)])),
    personalization: seedMenu(media),
    groups,
    posts,
    translations,
    uploads: new Map<string, StoredFile>(),
    pushTokens: new Map<string, string>(),
    newId: (kind: string) => `${kind}-new-${++lastId}`,
  }
}

export type State = ReturnType<typeof createState>

/** The locale of a user's app, such as "zh-CN" for "zhCn". In en-GB dates have the day first. */
export function localeOf({ settings }: State, { userId }: ServerPerson) {
  const { appLang = 'en' } = settings.get(userId) ?? {}
  return appLang === 'en' ? 'en-GB' : appLang.replace(/(?=[A-Z])/, '-')
}
