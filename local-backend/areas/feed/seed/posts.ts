import { LANGS, type Lang, type Texts } from '../../../seed/languages'
import { localTime } from '../../../seed/localTime'
import type { ServerPerson } from '../../../seed/people'
import { GUEST } from '../../../seed/people-table'
import type { Random } from '../../../seed/random'
import { SUPPORT_SERVICES } from '../../contacts-support/supportServices'
import type { ServerGroup } from '../../groups-events/seedGroups'
import { createAttacher, type Kind } from './attachments'
import { createCommentWriter, reactionsOf } from './comments'
import { createComposer } from './compose'
import type { Block, Post } from './social'

const MINUTE = 60_000
const DAY = 86_400_000

/** The kinds of the first posts in the feed. Later ones are random, weighted by `SHARES`. */
const FIRST: Kind[] = [
  'pictures',
  'picture',
  'video',
  'event',
  'text',
  'link',
  'picture',
  'file',
  'pictures',
  'text',
]
const SHARES: Record<Kind, number> = {
  text: 22,
  picture: 30,
  pictures: 18,
  video: 8,
  file: 7,
  link: 9,
  event: 6,
}
const KINDS = Object.entries(SHARES).flatMap(([kind, share]) => Array<Kind>(share).fill(kind as Kind))

export interface SocialSeed {
  count: number
  people: ServerPerson[]
  groups: Map<string, ServerGroup>
  random: Random
  media: (path: string) => string
  now: number
  /** Called with every text, so that it can be translated later. */
  onText: (texts: Texts) => void
}

export function seedPosts({ count, people, groups, random, media, now, onText }: SocialSeed): Post[] {
  const compose = createComposer(random)
  const attach = createAttacher(random, media, now)
  const writeComments = createCommentWriter(people, random, media)
  const places = [...groups.values()].filter((group) => group.categoryId !== 4)
  const posts: Post[] = []
  let time = now - 7 * MINUTE

  for (let i = 0; i < count; i++) {
    const author = random.pick(people)
    const isWall = i > FIRST.length && random.chance(0.08)
    // The first posts are in groups that include everyone, so that every feed starts with the same posts.
    const isFirst = i < FIRST.length
    const own = places.filter((place) =>
      isFirst ? place.categoryId === 1 : place.members.has(author.userId),
    )
    const place = isFirst ? own[i % own.length] : random.pick(own)
    const group = (isWall ? groups.get(author.userWallId) : place) as ServerGroup
    const theme = random.pick(group.themes)
    const kind = FIRST[i] ?? random.pick(KINDS)
    const length = kind === 'text' && random.chance(0.5) ? 'long' : random.chance(0.3) ? 'short' : 'medium'
    const text = compose(
      theme,
      length,
      () => random.pick(people.filter((person) => person !== author)).userId,
    )
    for (const paragraph of text.paragraphs) onText(paragraph)

    const lang = group.priorityLanguage === 'en' ? author.motherTongue : group.priorityLanguage
    // Company news are in several languages, other posts in one.
    const isForAll = group.categoryId === 1 && (isFirst || random.chance(0.6))
    const langs: Lang[] = isForAll
      ? random.chance(0.5)
        ? [...LANGS]
        : [...new Set<Lang>(['en', lang])]
      : [lang]
    if (author.domain === GUEST && !langs.includes('en')) langs.push('en')
    const attachment = attach(kind, theme, group.groupId, author.workingEmail)
    const block = (each: Lang): Block => {
      const lines = text.paragraphs.map((paragraph) => paragraph[each] ?? '')
      if (text.hashtags.length) lines.push(text.hashtags.join(' '))
      return { message: lines.join('\n'), listHashtag: text.hashtags, attachment: attachment(each) }
    }

    const isPopular = random.chance(0.15)
    const crowd = isPopular ? random.int(25, people.length - 2) : random.int(0, 18)
    const comments =
      i % 9 === 1 ? random.int(10, 26) : random.chance(0.6) ? random.int(0, isPopular ? 12 : 4) : 0
    posts.push({
      feedId: `f${10_000 + count - i}`,
      fromUserId: author.userId,
      privacyGroupId: group.groupId,
      createdTime: Math.round(time),
      multiLanguageData: Object.fromEntries(langs.map((each) => [each, block(each)])),
      priorityLanguage: lang,
      mentions: text.mentions,
      supportContacts: random.chance(0.06)
        ? [
            random.chance(0.5)
              ? { type: 'service', supportContactId: random.pick(SUPPORT_SERVICES).supportContactId }
              : { type: 'user', supportContactId: author.userId },
          ]
        : [],
      isPin: !isWall && (i === 1 || random.chance(0.03)),
      expirationDate:
        i === 4 || random.chance(0.05) ? localTime(now + random.pick([0.1, 1, 6, 30]) * DAY) : undefined,
      views: crowd * random.int(3, isPopular ? 60 : 9) + crowd,
      reactions: reactionsOf(people, crowd, random),
      comments: writeComments(comments, time, now),
    })
    // The latest posts are close together, the others are spread over the months before.
    time -= (i < 30 ? random.int(9, 70) : random.int(60, 520)) * MINUTE
  }
  return posts
}

/** Turns an old post of the author into one scheduled for tomorrow, near the top of their feed. */
export function planOne(posts: Post[], author: ServerPerson, now: number) {
  const index = posts.findLastIndex((post) => post.fromUserId === author.userId && !post.isPin)
  const [post] = index < FIRST.length ? [] : posts.splice(index, 1)
  const before = posts[5]
  if (!post || !before) return
  Object.assign(post, {
    createdTime: before.createdTime - MINUTE,
    startDate: localTime(now + DAY),
    expirationDate: undefined,
    comments: [],
    reactions: new Map(),
    views: 0,
  })
  posts.splice(6, 0, post)
}
