import { memo } from 'react'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { type AnswerPiece, typeOf } from '../answerPieces'
import { BlockSkeleton } from './BlockSkeleton'
import { type BlockActions, kindOf } from './blockKinds'

export type AnswerBlockProps = BlockActions & { piece: Exclude<AnswerPiece, { kind: 'text' }> }

function AnyBlock({ piece, ...actions }: AnswerBlockProps) {
  if (piece.kind === 'pending_block') return <BlockSkeleton blockType={piece.blockType} />
  const { Block } = kindOf(typeOf(piece))
  return <Block {...piece} {...actions} />
}

const Nothing = () => null

/** A block of an answer. A block that fails to render is left out without affecting the rest. */
export const AnswerBlock = memo((props: AnswerBlockProps) => (
  <FailureBoundary of={props.piece} Fallback={Nothing}>
    <AnyBlock {...props} />
  </FailureBoundary>
))
