import { CITIES } from '../../../seed/cities'
import { LANGS, texts } from '../../../seed/languages'
import type { ServerPerson } from '../../../seed/people'
import type { Office } from '../../../seed/people-table'
import { createRandom } from '../../../seed/random'
import type { State } from '../../../state'
import { answerWithArtifact, type Kind } from '../answers/artifacts'
import { inLang } from '../answers/topics'
import type { Conversation, Step } from '../records'

export interface StoredArtifact {
  id: string
  title: string
  /** "FILE" for a file of a conversation; its content is there. */
  kind: 'FILE' | 'INLINE'
  artifactType: string
  variant: string | null
  content: string
  thumbnailUrl: string | null
  updatedAt: string
  conversationId: string
  path: string | null
}

const COUNTS = { default: 48, empty: 0, busy: 200 }
const KINDS: Kind[] = ['chart', 'diagram', 'page', 'app']
const HOUR = 3_600_000

/** What an answer has built, as the list of artifacts keeps it. */
export function artifactOf(
  step: Step,
  id: string,
  conversationId: string,
  updatedAt: string,
): StoredArtifact[] {
  const shared = { id, conversationId, updatedAt, thumbnailUrl: null }
  if (step.do === 'artifact') {
    const { artifactType, variant, content } = step.artifact
    return [{ ...shared, title: step.title, kind: 'INLINE', artifactType, variant, content, path: null }]
  }
  if (step.do !== 'file' || !step.path.endsWith('.jsx')) return []
  const { title, content, path } = step
  return [
    {
      ...shared,
      title,
      kind: 'FILE',
      artifactType: 'application/vnd.artifact.react',
      variant: null,
      content,
      path,
    },
  ]
}

export function seedArtifacts(
  person: ServerPerson,
  conversations: Conversation[],
  { people, scenario, newId }: State,
  media: (path: string) => string,
) {
  const random = createRandom(400 + Number(person.userId.slice(1)))
  return Array.from({ length: COUNTS[scenario] }, (_, index) => {
    const lang = index % 3 ? person.motherTongue : random.pick(LANGS)
    const steps = answerWithArtifact(KINDS[index % KINDS.length] ?? 'chart', {
      lang,
      person,
      people,
      media,
      random,
    })
    const updatedAt = new Date(Date.now() - (index ** 2 * 0.8 + 0.3) * HOUR).toISOString()
    const city = inLang(texts(CITIES[random.pick(Object.keys(CITIES) as Office[])]), lang)
    const conversation = conversations[index % Math.max(1, conversations.length)]
    return steps.flatMap((step) => {
      const named = 'title' in step ? { ...step, title: `${step.title} · ${city}` } : step
      if (named.do === 'file') {
        const path = named.path.replace('.', `-${index}.`)
        const version = { id: newId('version'), version: 1, createdAt: updatedAt, content: named.content }
        conversation?.files.set(path, [version])
        return artifactOf({ ...named, path }, newId('artifact'), conversation?.id ?? '', updatedAt)
      }
      return artifactOf(named, newId('artifact'), conversation?.id ?? '', updatedAt)
    })
  }).flat()
}
