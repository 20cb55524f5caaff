import { GIFS } from '../../../seed/gifs'
import { LINKS, linkPreview } from '../../../seed/links'
import type { ServerPerson } from '../../../seed/people'
import type { Random } from '../../../seed/random'
import { COMMENTS, REPLIES } from '../texts/closings'
import { rowsOf } from './compose'
import { type Comment, REACTIONS, type Reaction } from './social'

export const COMMENT_TEXTS = [...rowsOf(COMMENTS), ...rowsOf(REPLIES)]
const comments = rowsOf(COMMENTS)
const replies = rowsOf(REPLIES)

/** Random reactions, of which the first kinds are the most frequent. */
export const reactionsOf = (people: ServerPerson[], count: number, random: Random) =>
  new Map(
    random
      .sample(people, count)
      .map((person): [string, Reaction] => [
        person.userId,
        REACTIONS[Math.floor(random.next() ** 2.2 * REACTIONS.length)] as Reaction,
      ]),
  )

/** Each writer needs an `idPrefix` of its own: comments are looked up by their ids alone. */
export function createCommentWriter(
  people: ServerPerson[],
  random: Random,
  media: (path: string) => string,
  idPrefix = 'c',
) {
  let written = 0

  const attachment = () => {
    if (random.chance(0.5)) {
      const url = media(`gifs/${random.pick(GIFS).id}.gif`)
      return { type: 'GIF', gif: [{ thumbnail: url, big: url, width: 240, height: 240 }] }
    }
    return { type: 'LINK', link: linkPreview(random.pick(LINKS), media) }
  }

  const write = (time: number, isReply: boolean, answered?: string): Comment => {
    const author = random.pick(people)
    const text = random.pick(isReply ? replies : comments)[author.motherTongue] ?? ''
    return {
      commentId: `${idPrefix}${++written}`,
      fromUserId: author.userId,
      message: answered ? `{{${answered}}} ${text}` : text,
      createdTime: time,
      edited: random.chance(0.05),
      attachment: !isReply && random.chance(0.08) ? attachment() : undefined,
      mentions: answered ? [answered] : [],
      reactions: reactionsOf(people, random.chance(0.4) ? random.int(1, 9) : 0, random),
      replies: [],
    }
  }

  /** The comments of one post, oldest first. Some have replies. */
  return (count: number, from: number, to: number) => {
    const times = Array.from({ length: count }, () => from + random.next() * (to - from)).sort(
      (a, b) => a - b,
    )
    return times.map((time) => {
      const comment = write(Math.round(time), false)
      const answers = random.chance(0.2) ? random.int(1, random.chance(0.15) ? 13 : 4) : 0
      for (let i = 1; i <= answers; i++) {
        const moment = Math.round(time + ((to - time) * i) / (answers + 1))
        comment.replies.push(write(moment, true, random.chance(0.5) ? comment.fromUserId : undefined))
      }
      return comment
    })
  }
}
