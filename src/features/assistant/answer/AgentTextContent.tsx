import type { IComputedValue } from 'mobx'
import { observer } from 'mobx-react-lite'
import { memo, useMemo } from 'react'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { Markdown } from '@/design-system/markdown/Markdown'
import type { LinkHandler, MarkdownRules } from '@/design-system/markdown/MarkdownBlock'
import { ArtifactFileCard, InlineArtifactPanel } from '@/features/artifacts/components'
import type { MessageSegment } from '../model/segments'
import { type AnswerPiece, parseMessageSegments, reorderSegments } from './answerPieces'
import { AnswerBlock, type AnswerBlockProps } from './blocks/AnswerBlock'
import { answerRules } from './markdownActions'
import { ProcessSection } from './process/ProcessSection'
import { splitProcessAndAnswer } from './process/splitProcessAndAnswer'

type Handlers = Omit<AnswerBlockProps, 'piece'> & { rules: MarkdownRules; onPressLinkUrl: LinkHandler }

/** Not the place of a block: text that comes later moves in before it, and what was opened stays open. */
const keyOf = (piece: AnswerPiece, index: number, pieces: AnswerPiece[]) =>
  `${piece.kind}-${pieces.slice(0, index).filter(({ kind }) => kind === piece.kind).length}`

/** One text of an answer. Segments are replaced, never changed, so each is read once for each change. */
const AnswerText = memo(function AnswerText({ content, ...handlers }: Handlers & { content: string }) {
  const pieces = useMemo(() => reorderSegments(parseMessageSegments(content)), [content])
  return pieces.map((piece, index) =>
    piece.kind === 'text' ? (
      <Markdown
        key={keyOf(piece, index, pieces)}
        content={piece.content}
        rules={handlers.rules}
        onLinkPress={handlers.onPressLinkUrl}
      />
    ) : (
      <AnswerBlock
        key={keyOf(piece, index, pieces)}
        piece={piece}
        {...handlers}
        // The others need not be drawn anew when the next question takes the suggestions away.
        showSuggestions={piece.kind === 'suggestions' && handlers.showSuggestions}
      />
    ),
  )
})

const subjectOf = (segment: MessageSegment) =>
  segment.type === 'artifact'
    ? segment.artifact?.identifier
    : segment.type === 'artifact_file'
      ? segment.file?.path
      : ''

/** A file may be written again, and texts still move in before the files: no two may share a key. */
function answerKey(segment: MessageSegment, index: number, answer: readonly MessageSegment[]) {
  const subject = subjectOf(segment)
  const isSame = (each: MessageSegment) => each.type === segment.type && subjectOf(each) === subject
  return `${segment.type}-${subject}-${answer.slice(0, index).filter(isSame).length}`
}

function AnswerSegment({ segment, ...handlers }: Handlers & { segment: MessageSegment }) {
  switch (segment.type) {
    case 'text':
      return <AnswerText content={segment.content} {...handlers} />
    case 'artifact':
      return <InlineArtifactPanel artifact={segment.artifact} />
    case 'artifact_file':
      return <ArtifactFileCard file={segment.file} />
    default:
      return null
  }
}

export type AgentTextContentProps = Omit<Handlers, 'rules'> & {
  isGenerating: boolean
  /** Read here alone, so that a growing answer draws its content anew and not its whole row. */
  segmentsCompute: IComputedValue<readonly MessageSegment[]>
}

/** An answer: the assistant's working in one line, then its texts with their blocks, artifacts and files. */
export const AgentTextContent = observer(function AgentTextContent(props: AgentTextContentProps) {
  const { isGenerating, segmentsCompute, ...handlers } = props
  const rules = useMemo(() => answerRules(props.onPressImage), [props.onPressImage])
  const segments = segmentsCompute.get()
  const { process, answer } = useMemo(() => splitProcessAndAnswer(segments), [segments])
  return (
    <>
      {process.length ? (
        <FailureBoundary of={process}>
          <ProcessSection isGenerating={isGenerating} segments={process} />
        </FailureBoundary>
      ) : null}
      {answer.map((segment, index) => (
        <FailureBoundary key={answerKey(segment, index, answer)} of={segment}>
          <AnswerSegment segment={segment} rules={rules} {...handlers} />
        </FailureBoundary>
      ))}
    </>
  )
})
