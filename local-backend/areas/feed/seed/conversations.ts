import { GIFS } from '../../../seed/gifs'
import { LINKS, linkPreview } from '../../../seed/links'
import type { ServerPerson } from '../../../seed/people'
import { GUEST } from '../../../seed/people-table'
import { PICTURES, type Picture } from '../../../seed/pictures'
import { createRandom } from '../../../seed/random'
import type { ServerGroup } from '../../groups-events/seedGroups'
import { WALL_POSTS } from '../texts/wall'
import { createCommentWriter, reactionsOf } from './comments'
import type { Comment, Post } from './social'

const HOUR = 3_600_000

/** Posts with very many comments or replies, by their index. */
const MOST_DISCUSSED = { place: 5, comments: 200 }
const LONGEST_THREAD = { place: 9, replies: 60 }

export interface ConversationSeed {
  people: ServerPerson[]
  groups: Map<string, ServerGroup>
  /** The connections of each user, by user id. */
  connections: Map<string, Set<string>>
  /** Newest first. */
  posts: Post[]
  media: (path: string) => string
  now: number
}

/** Adds very long discussions, and a wall with posts by the connections of its owner. */
export function seedConversations(seed: ConversationSeed) {
  const { people, posts, media, now } = seed
  if (!posts.length) return
  const random = createRandom(67)
  const write = createCommentWriter(people, random, media, 'talk-')

  const picture = (name: Picture) => {
    const [width, height] = PICTURES[name].size
    const image = {
      big: media(`posts/${name}.webp`),
      thumbnail: media(`posts/${name}-small.webp`),
      width,
      height,
    }
    return { type: 'IMAGE', image: [image] }
  }
  /** Adds an attachment to every third comment, with alternating kinds. */
  const attach = (comment: Comment, place: number) => {
    const turn = Math.floor(place / 3)
    if (place % 3) return
    if (turn % 3 === 0) {
      comment.attachment = picture(random.pick(Object.keys(PICTURES) as Picture[]))
    } else if (turn % 3 === 1) {
      const url = media(`gifs/${random.pick(GIFS).id}.gif`)
      comment.attachment = { type: 'GIF', gif: [{ thumbnail: url, big: url, width: 240, height: 240 }] }
    } else {
      comment.message = random.pick(LINKS)
      comment.attachment = { type: 'LINK', link: linkPreview(comment.message, media) }
    }
  }

  const discussed = posts[MOST_DISCUSSED.place]
  if (discussed) {
    discussed.comments = write(MOST_DISCUSSED.comments, discussed.createdTime, now)
    discussed.comments.forEach(attach)
  }
  const threaded = posts[LONGEST_THREAD.place]
  if (threaded) {
    threaded.comments = write(4, threaded.createdTime, now)
    const last = threaded.comments.at(-1) as Comment
    last.replies = write(LONGEST_THREAD.replies, last.createdTime, now).map((reply) => ({
      ...reply,
      replies: [],
    }))
  }

  posts.push(...writeOnWall(seed))
  posts.sort((a, b) => b.createdTime - a.createdTime)

  /** The wall's owner is not connected to the main demo user, so that connecting can be tried. */
  function writeOnWall({ connections, groups }: ConversationSeed): Post[] {
    const viewer = people.find(({ domain }) => domain === GUEST)
    const owner = people.find(
      ({ userId }) => userId !== viewer?.userId && !connections.get(viewer?.userId ?? '')?.has(userId),
    )
    const wall = groups.get(owner?.userWallId ?? '')
    if (!owner || !wall) return []
    const friends = people.filter(
      ({ userId }) => userId !== viewer?.userId && connections.get(userId)?.has(owner.userId),
    )
    return WALL_POSTS.map((message, i): Post => {
      const author = friends[i % friends.length] ?? owner
      const createdTime = now - (5 + i * 31) * HOUR
      return {
        feedId: `f${30_000 + WALL_POSTS.length - i}`,
        fromUserId: author.userId,
        privacyGroupId: wall.groupId,
        createdTime,
        multiLanguageData: {
          en: { message: message.replace('{name}', owner.displayName), listHashtag: [], attachment: [] },
        },
        priorityLanguage: 'en',
        mentions: [],
        supportContacts: [],
        isPin: false,
        views: random.int(12, 90),
        reactions: reactionsOf(people, random.int(2, 14), random),
        comments: write(random.int(1, 5), createdTime, now),
      }
    })
  }
}
