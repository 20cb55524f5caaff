import type { ArtifactFileRef, MessageSegment, StreamedArtifact, ToolCallRecord } from '../../model/segments'

export type TimelineItem = { key: string } & (
  | { kind: 'reasoning'; text: string }
  | { kind: 'text'; content: string }
  | { kind: 'artifact'; artifact: StreamedArtifact }
  | { kind: 'artifact_file'; file: ArtifactFileRef }
  | { kind: 'tool'; call: ToolCallRecord }
)

/** The steps as a flat list, with one item per tool call. */
export const flattenSegments = (segments: readonly MessageSegment[]): TimelineItem[] =>
  segments.flatMap((segment, position): TimelineItem | TimelineItem[] => {
    switch (segment.type) {
      case 'reasoning':
        return { kind: 'reasoning', key: `r-${position}`, text: segment.text }
      case 'text':
        return { kind: 'text', key: `t-${position}`, content: segment.content.trim() }
      case 'artifact':
        return { kind: 'artifact', key: segment.artifact.identifier, artifact: segment.artifact }
      case 'artifact_file':
        return { kind: 'artifact_file', key: segment.file.path, file: segment.file }
      default:
        return (segment.calls ?? []).map((call) => ({ kind: 'tool', key: call.id, call }))
    }
  })

export type ReasoningSection = { heading?: string; body: string }

/**
 * Splits reasoning into sections. Bold text at the end of a line is a heading, unless a space precedes it:
 * then it is part of a sentence.
 */
export function splitReasoningSections(text: string): ReasoningSection[] {
  const [start, ...parts] = text.split(/(?<! )\*\*(?! )([^\n\r]+?)\*\*[\n\r]+/)
  const sections: ReasoningSection[] = start.trim() ? [{ body: start.trim() }] : []
  for (let index = 0; index < parts.length; index += 2) {
    sections.push({ heading: parts[index], body: parts[index + 1].trim() })
  }
  return sections
}

export const formatArgs = (args: unknown) => (args == null ? '' : JSON.stringify(args, null, 2))

/** "$ git log -n 5" if the tool ran a program, otherwise the arguments as JSON. */
export function commandLineFromArgs(args: Record<string, unknown> | undefined) {
  const { binary, args: list } = args ?? {}
  return typeof binary === 'string' && Array.isArray(list)
    ? `$ ${binary} ${list.map(String).join(' ')}`
    : formatArgs(args)
}

export const actionLabel = (label: string, status: string) => (status === 'running' ? `${label}...` : label)
