import { CITIES } from '../../seed/cities'
import { type Lang, mapTexts, type Texts, texts } from '../../seed/languages'
import type { ServerPerson } from '../../seed/people'
import type { Office } from '../../seed/people-table'
import { createRandom } from '../../seed/random'
import { createAttacher, type Kind } from '../feed/seed/attachments'
import { createCommentWriter, reactionsOf } from '../feed/seed/comments'
import { createComposer } from '../feed/seed/compose'
import type { Post } from '../feed/seed/social'
import type { Theme } from '../feed/texts/themes'
import { ABOUT, CITY_TIPS, CITY_TOPICS } from './groupTexts'
import type { Role, ServerGroup } from './seedGroups'

/**
 * name | category | privacy | administrator | cover | description | themes |
 * members ("all" or "some") or number of experts
 */
const MORE_GROUPS = `
City Guides|3|PUBLIC|putu.wijaya|lanterns|Tips from the people who live there.|city,food,outing|all
Mentor Circle|2|PUBLIC|emily.carter|books|Somebody here has solved it before. Ask them.|learning,welcome|28
Product Council|3|PRIVATE|khoa.le|chart-growth|What we build next quarter, and what we don't.|launch,customers|some
Parents at Work|3|PRIVATE|nga.do|balloons|School runs, sick days and small victories.|health,celebration|some
Board Game Night|3|PUBLIC|duc.hoang|team-faces||celebration,food|some
`
const CITY_GROUP = 'City Guides'
const MAILS: Record<string, string> = {
  'zuRidor News': 'news',
  'IT Services': 'it.desk',
  'Workplace Services': 'workplace',
  'Design Corner': 'design.corner',
  'City Guides': 'city.guides',
}

/** The main demo user: administrator of one group, expert in another, and member of most others. */
const GUEST = 'linh.nguyen'
const GUEST_ROLES: Record<string, Role> = { 'Design Corner': 'ADMIN', 'Learning Lab': 'EXPERT' }
const GUEST_NOT_IN = ['Parents at Work', 'Board Game Night']
const ADMINS_BESIDE_GUEST = 11

const DAY = 86_400_000

export interface GroupSeed {
  people: ServerPerson[]
  groups: Map<string, ServerGroup>
  /** Newest first. The posts of the added groups are inserted here. */
  posts: Post[]
  media: (path: string) => string
  now: number
  /**
   * The number of posts in "City Guides" (`cityPosts`) and in each other added group (`posts`). If `posts` is
   * 0, every group has only its administrator as a member.
   */
  sizes: { posts: number; cityPosts: number }
  onText: (texts: Texts) => void
}

export function seedMoreGroups(seed: GroupSeed) {
  const { people, groups, media } = seed
  const random = createRandom(41)
  const added = MORE_GROUPS.trim()
    .split('\n')
    .map((row, i): ServerGroup => {
      const [name = '', category, privacy, owner, cover, about, themes = '', members = ''] = row.split('|')
      const creator = people.find((person) => person.domain === owner) as ServerPerson
      const experts = Number(members) || 2
      const joined = random
        .shuffle(people)
        .filter(({ domain }) => members !== 'some' || domain === GUEST || random.chance(0.4))
      return {
        groupId: `g${301 + i}`,
        name,
        categoryId: Number(category),
        privacy: privacy as ServerGroup['privacy'],
        createdUserId: creator.userId,
        cover: media(`posts/${cover}.webp`),
        avatar: media(`posts/${cover}-small.webp`),
        groupMail: null,
        priorityLanguage: 'en',
        multiLanguageData: about ? { en: { about: `<p>${about}</p>` } } : {},
        members: new Map([
          ...joined.map((person, place): [string, Role] => [
            person.userId,
            place < experts ? 'EXPERT' : 'MEMBER',
          ]),
          [creator.userId, 'ADMIN'],
        ]),
        themes: themes.split(',') as Theme[],
      }
    })
  for (const group of added) groups.set(group.groupId, group)
  for (const group of groups.values()) if (group.categoryId !== 4) furnish(group, seed)
  seed.posts.push(...added.flatMap((group, i) => writePosts(group, i, seed)))
  seed.posts.sort((a, b) => b.createdTime - a.createdTime)
}

/** Sets the mail address, the description and the main demo user's role. */
function furnish(group: ServerGroup, { people, sizes, media }: GroupSeed) {
  const mail = MAILS[group.name]
  if (mail) group.groupMail = `${mail}@zuridor.example`
  const about = ABOUT[group.name]
  if (about)
    group.multiLanguageData = mapTexts(about as Texts, (text) => ({
      about: text.replace('{film}', media('player/over-the-hills')),
    }))

  const guest = people.find((person) => person.domain === GUEST)?.userId ?? ''
  if (group.members.has(guest)) group.members.set(guest, GUEST_ROLES[group.name] ?? 'MEMBER')
  if (GUEST_NOT_IN.includes(group.name)) group.members.delete(guest)
  if (GUEST_ROLES[group.name] === 'ADMIN') {
    const others = [...group.members.keys()].filter((id) => id !== guest)
    for (const id of others.slice(0, ADMINS_BESIDE_GUEST)) group.members.set(id, 'ADMIN')
  }
  if (!sizes.posts) group.members = new Map([[group.createdUserId, 'ADMIN']])
}

const hashtag = (city: string, topic: string) => `#${city.replace(/\P{L}/gu, '')}${topic}`

function writePosts(group: ServerGroup, place: number, { people, media, now, sizes, onText }: GroupSeed) {
  const random = createRandom(500 + place)
  const compose = createComposer(random)
  const attach = createAttacher(random, media, now)
  const writeComments = createCommentWriter(people, random, media, `c${place}-`)
  const isAboutCities = group.name === CITY_GROUP
  const count = isAboutCities ? sizes.cityPosts : sizes.posts
  const authors = people.filter(({ userId }) =>
    group.privacy === 'PRIVATE' ? group.members.get(userId) === 'ADMIN' : group.members.has(userId),
  )
  const offices = Object.keys(CITIES) as Office[]

  const aboutCity = (i: number) => {
    const city = texts(CITIES[offices[i % offices.length] as Office])
    const text = mapTexts(random.pick(CITY_TIPS), (tip) => tip)
    for (const lang of Object.keys(text) as Lang[]) {
      text[lang] = text[lang]?.replaceAll('{city}', city[lang] ?? '')
    }
    const round = Math.floor(i / offices.length) * 2
    const topics = [0, 1].map((step) => CITY_TOPICS[(round + step) % CITY_TOPICS.length] as string)
    return {
      paragraphs: [text],
      hashtags: topics.map((topic) => hashtag(city.en ?? '', topic)),
      mentions: [],
    }
  }

  return Array.from({ length: count }, (_, i): Post => {
    const author = random.pick(authors)
    const theme = random.pick(group.themes)
    const text = isAboutCities
      ? aboutCity(i)
      : compose(theme, 'medium', () => random.pick(people.filter((person) => person !== author)).userId)
    for (const paragraph of text.paragraphs) onText(paragraph)
    const time = Math.round(now - (2 + (i * 60) / count + random.next()) * DAY)
    const kind = random.pick<Kind>(['picture', 'picture', 'pictures', 'text', 'video'])
    const lang = author.motherTongue
    const lines = text.paragraphs.map((paragraph) => paragraph[lang] ?? '')
    if (text.hashtags.length) lines.push(text.hashtags.join(' '))
    return {
      feedId: `f${20_000 + place * 1000 + count - i}`,
      fromUserId: author.userId,
      privacyGroupId: group.groupId,
      createdTime: time,
      multiLanguageData: {
        [lang]: {
          message: lines.join('\n'),
          listHashtag: text.hashtags,
          attachment: attach(kind, theme, group.groupId, author.workingEmail)(lang),
        },
      },
      priorityLanguage: lang,
      mentions: text.mentions,
      supportContacts: [],
      isPin: false,
      views: random.int(12, 400),
      reactions: reactionsOf(people, random.int(0, 30), random),
      comments: writeComments(random.int(0, 3), time, now),
    }
  })
}
