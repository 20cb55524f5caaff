import type { ArtifactFileRef, StreamedArtifact } from '@/features/artifacts'

export type { ArtifactFileRef, StreamedArtifact }

/**
 * An answer is a list of segments in the order of their arrival. Lists and records are replaced, never
 * mutated.
 */

export interface ToolCallRecord {
  id: string
  tool: string
  args: Record<string, unknown>
  /** "running", then the status from the result. "error" means that the call failed. */
  status: string
  summary?: string
  preview?: { type?: string; url?: string }
}

export type TextSegment = { type: 'text'; content: string }
export type ReasoningSegment = { type: 'reasoning'; text: string; blockIndex?: number; summary?: string }
export type ToolsSegment = { type: 'tools'; calls: ToolCallRecord[] }
export type ArtifactSegment = { type: 'artifact'; artifact: StreamedArtifact }
export type ArtifactFileSegment = { type: 'artifact_file'; file: ArtifactFileRef }

export type MessageSegment =
  TextSegment | ReasoningSegment | ToolsSegment | ArtifactSegment | ArtifactFileSegment

type SegmentOf<Type extends MessageSegment['type']> = Extract<MessageSegment, { type: Type }>

/** Extends the last segment if it has the same type and `join` accepts it. Otherwise appends a new one. */
export function extendLast<Type extends MessageSegment['type']>(
  segments: readonly MessageSegment[],
  type: Type,
  join: (last: SegmentOf<Type>) => SegmentOf<Type> | undefined,
  begin: () => SegmentOf<Type>,
): MessageSegment[] {
  const last = segments.at(-1)
  const joined = last?.type === type ? join(last as SegmentOf<Type>) : undefined
  return joined ? [...segments.slice(0, -1), joined] : [...segments, begin()]
}

export const addText = (segments: readonly MessageSegment[], text: string) =>
  extendLast(
    segments,
    'text',
    (last) => ({ ...last, content: last.content + text }),
    () => ({ type: 'text', content: text }),
  )

export const addToolCall = (segments: readonly MessageSegment[], call: ToolCallRecord) =>
  extendLast(
    segments,
    'tools',
    (last) => ({ ...last, calls: [...last.calls, call] }),
    () => ({ type: 'tools', calls: [call] }),
  )
