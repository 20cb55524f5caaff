import type { ArtifactFileRef, StreamedArtifact } from '@/features/artifacts'

export type { ArtifactFileRef, StreamedArtifact }

/** The pieces of an answer, in the order in which they arrived. Lists and records are replaced, never changed. */

export interface ToolCallRecord {
  id: string
  tool: string
  args: Record<string, unknown>
  /** "running", then whatever the result says; "error" is a failure. */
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

/** The list with its last segment replaced when that one fits, else with a new one at its end. */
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
