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

type Handlers = Omit<AnswerBlockProps, 'piece'> & {
  isGenerating: boolean
  rules: MarkdownRules
  onPressLinkUrl: LinkHandler
}

/**
 * The key counts pieces of the same kind instead of all pieces: text that arrives later is placed before the
 * blocks, and an expanded block must not remount.
 */
const keyOf = (piece: AnswerPiece, index: number, pieces: AnswerPiece[]) =>
  `${piece.kind}-${pieces.slice(0, index).filter(({ kind }) => kind === piece.kind).length}`

/** One text segment of an answer. Segments are immutable, so `useMemo` parses each text once per change. */
const AnswerText = memo(function AnswerText({ content, ...handlers }: Handlers & { content: string }) {
  const pieces = useMemo(() => reorderSegments(parseMessageSegments(content)), [content])
  return pieces.map((piece, index) =>
    piece.kind === 'text' ? (
      <Markdown
        key={keyOf(piece, index, pieces)}
        content={piece.content}
        isArriving={handlers.isGenerating}
        rules={handlers.rules}
        onLinkPress={handlers.onPressLinkUrl}
      />
    ) : (
      <AnswerBlock
        key={keyOf(piece, index, pieces)}
        piece={piece}
        {...handlers}
        // Keeps the other blocks from re-rendering when the next question hides the suggestions.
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

/**
 * The same file may occur twice, and text may still be inserted before the files, so the key counts equal
 * segments instead of using the index.
 */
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
  /** Read only in this component, so that new text re-renders the content and not the whole row. */
  segmentsCompute: IComputedValue<readonly MessageSegment[]>
}

/** An answer: the assistant's steps in one line, then its texts with their blocks, artifacts and files. */
export const AgentTextContent = observer(function AgentTextContent(props: AgentTextContentProps) {
  const { segmentsCompute, ...handlers } = props
  const rules = useMemo(() => answerRules(props.onPressImage), [props.onPressImage])
  const segments = segmentsCompute.get()
  const { process, answer } = useMemo(() => splitProcessAndAnswer(segments), [segments])
  return (
    <>
      {process.length ? (
        <FailureBoundary of={process}>
          <ProcessSection isGenerating={props.isGenerating} segments={process} />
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
