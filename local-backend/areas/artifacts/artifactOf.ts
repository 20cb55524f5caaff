import type { Step } from '../assistant/records'
import type { StoredArtifact } from './records'

/** Converts a step of an answer into a record for the user's artifacts, if the step has built one. */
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
  const artifactType = 'application/vnd.artifact.react'
  return [{ ...shared, title, kind: 'FILE', artifactType, variant: null, content, path }]
}
