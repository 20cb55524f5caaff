import type { MessageSegment, ReasoningSegment } from '../../model/segments'

type Segments = readonly MessageSegment[]

const isAnswer = ({ type }: MessageSegment) => type === 'text' || type === 'artifact'

/** Parts the assistant's working from its answer. */
export function splitProcessAndAnswer(segments: Segments): { process: Segments; answer: Segments } {
  const files = segments.filter(({ type }) => type === 'artifact_file')
  if (files.length) {
    const rest = segments.filter(({ type }) => type !== 'artifact_file')
    return {
      process: rest.filter((segment) => !isAnswer(segment)),
      answer: [...rest.filter(isAnswer), ...files],
    }
  }
  // Text before a later step was only said on the way.
  const start = segments.findLastIndex((segment) => !isAnswer(segment)) + 1
  return { process: segments.slice(0, start), answer: segments.slice(start) }
}

const latest = (segments: Segments, field: 'summary' | 'text') =>
  segments.findLast(
    (segment): segment is ReasoningSegment => segment.type === 'reasoning' && Boolean(segment[field]),
  )?.[field]

/** What the assistant last summed up; empty when it never did. */
export const latestSummary = (segments: Segments) => latest(segments, 'summary') ?? ''

/** The bold words at the start of the latest thoughts, or all of them. */
export function latestHeading(segments: Segments) {
  const text = latest(segments, 'text') ?? ''
  return /^\s*\*\*(.+?)\*\*/.exec(text)?.[1] ?? text
}
