import { LANGS } from '../../seed/languages'
import type { ServerPerson } from '../../seed/people'
import { createRandom } from '../../seed/random'
import type { State } from '../../state'
import type { Conversation } from '../assistant/records'
import { type Design, gallery } from './gallery'
import { pictureOf } from './pictureOf'
import type { Share, StoredArtifact } from './records'

const COUNTS = { default: 48, empty: 0, busy: 200 }
const HOUR = 3_600_000
const FOLDERS = { app: 'apps', page: 'pages', chart: 'charts', diagram: 'drawings' }

/** Alternates between the kinds, so that the first artifacts include all of them. */
const mixed = () => {
  const kinds = Object.values(gallery)
  const longest = Math.max(...kinds.map((designs) => designs.length))
  return Array.from({ length: longest }, (_, index) =>
    kinds.flatMap((designs) => designs[index] ?? []),
  ).flat()
}

interface Seeding {
  state: State
  media: (path: string) => string
  shares: Map<string, Share>
}

/** The artifacts that the assistant has built for a user, latest first. */
export function seedArtifacts(
  person: ServerPerson,
  conversations: Conversation[],
  { state, media, shares }: Seeding,
): StoredArtifact[] {
  const random = createRandom(400 + Number(person.userId.slice(1)))
  const designs = mixed()
  const { newId } = state

  /** Stores a file with up to two earlier versions. */
  const writeFile = (
    conversation: Conversation,
    path: string,
    title: string,
    content: string,
    at: number,
  ) => {
    const drafts = random.int(0, 2)
    const texts = Array.from({ length: drafts + 1 }, (_, index) =>
      index === drafts ? content : content.replaceAll(title, `${title} (${index + 1})`),
    )
    conversation.files.set(
      path,
      texts.map((text, index) => ({
        id: newId('version'),
        version: index + 1,
        createdAt: new Date(at - (drafts - index) * 26 * HOUR).toISOString(),
        content: text,
      })),
    )
  }

  const share = (conversationId: string, path: string, version: number | null) => {
    const isForAll = version === null
    const shareId = newId('share')
    shares.set(shareId, {
      shareId,
      ownerDomain: person.domain,
      conversationId,
      path,
      visibility: isForAll ? 'ORG' : 'SPECIFIC',
      version,
      grantees: isForAll ? [] : random.sample(state.people, 2).map(({ domain }) => domain),
    })
  }

  return Array.from({ length: COUNTS[state.scenario] }, (_, index) => {
    const { name, kind, make } = designs[index % designs.length] as Design
    // Each design appears first in one of the user's languages, and then in any language.
    const lang =
      index < designs.length ? random.pick([person.motherTongue, 'en' as const]) : random.pick(LANGS)
    const made = make(lang, media('scripts'))
    const at = Date.now() - (index ** 2 * 0.8 + 0.3) * HOUR
    const conversation = conversations[index % Math.max(1, conversations.length)]
    const isFile = kind === 'app' || kind === 'page'
    const path = isFile
      ? `${FOLDERS[kind]}/${name}${index < designs.length ? '' : `-${index}`}.${kind === 'app' ? 'jsx' : 'html'}`
      : null
    if (path && conversation) {
      writeFile(conversation, path, made.title, made.content, at)
      // The latest files are not shared yet.
      if (index > 6 && random.chance(0.4)) share(conversation.id, path, random.pick([1, null]))
    }
    return {
      ...made,
      id: newId('artifact'),
      kind: kind === 'app' ? 'FILE' : 'INLINE',
      thumbnailUrl: pictureOf(name, lang, media),
      updatedAt: new Date(at).toISOString(),
      conversationId: conversation?.id ?? '',
      path,
    }
  })
}
