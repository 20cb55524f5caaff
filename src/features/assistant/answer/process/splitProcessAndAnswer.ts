import type { MessageSegment, ReasoningSegment } from '../../model/segments'

type Segments = readonly MessageSegment[]

const isAnswer = ({ type }: MessageSegment) => type === 'text' || type === 'artifact'

/** Separates the assistant's steps from its answer. */
export function splitProcessAndAnswer(segments: Segments): { process: Segments; answer: Segments } {
  const files = segments.filter(({ type }) => type === 'artifact_file')
  if (files.length) {
    const rest = segments.filter(({ type }) => type !== 'artifact_file')
    return {
      process: rest.filter((segment) => !isAnswer(segment)),
      answer: [...rest.filter(isAnswer), ...files],
    }
  }
  // Text that is followed by another step is a remark between steps, not part of the answer.
  const start = segments.findLastIndex((segment) => !isAnswer(segment)) + 1
  return { process: segments.slice(0, start), answer: segments.slice(start) }
}

const latest = (segments: Segments, field: 'summary' | 'text') =>
  segments.findLast(
    (segment): segment is ReasoningSegment => segment.type === 'reasoning' && Boolean(segment[field]),
  )?.[field]

/** The latest summary of the reasoning, or an empty string. */
export const latestSummary = (segments: Segments) => latest(segments, 'summary') ?? ''

/** The bold heading at the start of the latest reasoning text, or the whole text if it has no heading. */
export function latestHeading(segments: Segments) {
  const text = latest(segments, 'text') ?? ''
  return /^\s*\*\*(.+?)\*\*/.exec(text)?.[1] ?? text
}
