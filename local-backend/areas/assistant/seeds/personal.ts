import { LANGS, type Lang } from '../../../seed/languages'
import type { ServerPerson } from '../../../seed/people'
import { createRandom } from '../../../seed/random'
import type { State } from '../../../state'
import { answerTo } from '../answers/answerTo'
import type { Context } from '../answers/context'
import { answerFromKnowledge } from '../answers/knowledge'
import { storedForm } from '../answers/stored'
import { answerWithTable } from '../answers/tables'
import { inLang, TOPIC_NAMES, topics } from '../answers/topics'
import type { Attachment, Conversation, StoredMessage } from '../records'
import { say } from '../texts/phrases'

const MINUTE = 60_000
const DAY = 1440 * MINUTE
const COUNTS = { default: 44, empty: 0, busy: 160 }
const FILES = [
  ['team-day-plan.docx', 1337, 'application/vnd.openxmlformats-officedocument.wordprocessingml.document'],
  ['travel-guide.pdf', 1349, 'application/pdf'],
  ['quarter-numbers.xlsx', 2032, 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet'],
  ['growing-chart.mp4', 211_314, 'video/mp4'],
] as const
const PICTURES = ['desk-morning', 'coffee', 'chart-growth', 'workshop'] as const

/** Positions of special conversations: a long one, a very long one, and one that waits for an answer. */
const LONG = 3
const ENDLESS = 8
const UNANSWERED = 1

export interface Seeding {
  state: State
  media: (path: string) => string
  attachments: Map<string, Attachment>
  leaveLeft: number
}

/** A user's earlier conversations, newest first, from minutes to months ago. */
export function seedConversations(
  person: ServerPerson,
  agentId: string,
  { state, media, attachments, leaveLeft }: Seeding,
) {
  const random = createRandom(900 + Number(person.userId.slice(1)))
  const now = Date.now()

  const attach = (conversationId: string, sentAt: number) => {
    const isPicture = random.chance(0.4)
    const picture = random.pick(PICTURES)
    const [name, size, mimeType] = isPicture ? [`${picture}.webp`, 84_000, 'image/webp'] : random.pick(FILES)
    const attachment: Attachment = {
      id: state.newId('attachment'),
      conversationId,
      name,
      mimeType,
      size,
      media: `${isPicture ? 'posts' : mimeType.startsWith('video/') ? 'videos' : 'documents'}/${name}`,
      sentAt: new Date(sentAt).toISOString(),
      uploadedAt: sentAt,
    }
    attachments.set(attachment.id, attachment)
    return {
      attachment: {
        id: attachment.id,
        originalFileName: encodeURIComponent(name),
        sizeBytes: size,
        mimeType,
      },
    }
  }

  return Array.from({ length: COUNTS[state.scenario] }, (_, index): Conversation => {
    const id = state.newId('conversation')
    // Mostly the user's own languages, sometimes any language.
    const lang: Lang = random.pick([person.motherTongue, person.motherTongue, 'en', 'en', random.pick(LANGS)])
    const context: Context = { lang, person, people: state.people, leaveLeft, expenses: [], media, random }
    const endedAt = now - (2 * MINUTE + DAY * ((index / 8) ** 2.6 + index / 30))
    const rounds = index === ENDLESS ? 200 : index === LONG ? 15 : random.int(1, 4)
    const firstTopic = random.int(0, TOPIC_NAMES.length - 1)
    let name = ''

    const messages = Array.from({ length: rounds }, (_, round): StoredMessage[] => {
      const topic = TOPIC_NAMES[(firstTopic + round) % TOPIC_NAMES.length] ?? 'other'
      const isOpen = index === UNANSWERED && round === rounds - 1
      const question = isOpen
        ? say('trip', lang)
        : inLang(topics[topic].questions[(index + round) % topics[topic].questions.length] ?? {}, lang)
      name ||= question
      const askedAt = endedAt - (rounds - round) * 4 * MINUTE
      const steps = isOpen
        ? answerTo('Plan a business trip', context)
        : round % 7 === 5
          ? answerWithTable('Compare our offices', context)
          : answerFromKnowledge(question, context)
      return [
        {
          id: state.newId('message'),
          sender: 'user',
          message: question,
          createdAt: new Date(askedAt).toISOString(),
          attachments: random.chance(0.15) || (index === LONG && round < 6) ? [attach(id, askedAt)] : [],
        },
        {
          id: state.newId('message'),
          sender: 'assistant',
          createdAt: new Date(askedAt + MINUTE).toISOString(),
          attachments: [],
          ...(random.chance(0.12) && { feedback: { rating: random.chance(0.8) ? 'LIKE' : 'DISLIKE' } }),
          ...storedForm(steps, !isOpen && round % 2 === 1),
        },
      ]
    }).flat()
    return {
      id,
      name,
      updatedAt: endedAt,
      agentId,
      isPinned: [2, LONG, ENDLESS].includes(index),
      messages,
      files: new Map(),
    }
  })
}
