import { memo } from 'react'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { BaseText } from '@/design-system/text/BaseText'
import { italicFace } from '@/design-system/text/systemFaces'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { AnswerPiece } from '../answer/answerPieces'
import { AttachmentsBlock } from './AttachmentsBlock'
import { BlockSkeleton } from './BlockSkeleton'
import { ColleagueCard } from './ColleagueCard'
import { MediaGallery } from './MediaGallery'
import { ReferencesBlock } from './ReferencesBlock'
import { SuggestionsBlock } from './SuggestionsBlock'
import { SupportContactBlock } from './SupportContactBlock'

export type AnswerBlockProps = {
  piece: Exclude<AnswerPiece, { kind: 'text' }>
  /** Only the last answer of a chat offers further questions. */
  showSuggestions: boolean
  onPressSuggestion: (text: string) => void
  onPressImage: (source: string) => void
}

function Block({ piece, showSuggestions, onPressSuggestion, onPressImage }: AnswerBlockProps) {
  switch (piece.kind) {
    case 'media':
      return <MediaGallery {...piece} onPressImage={onPressImage} />
    case 'suggestions':
      return showSuggestions ? <SuggestionsBlock {...piece} onPressItem={onPressSuggestion} /> : null
    case 'references':
      return <ReferencesBlock {...piece} />
    case 'attachments':
      return <AttachmentsBlock {...piece} />
    case 'support_contact':
      return <SupportContactBlock {...piece} />
    case 'ask_colleagues_tool':
      return <ColleagueCard data={piece.data} onPressSuggestion={onPressSuggestion} />
    case 'closing':
      return (
        <BaseText variant="subtitle2" textColor={Colors.black_03} style={styles.closing}>
          {piece.text}
        </BaseText>
      )
    case 'pending_block':
      return <BlockSkeleton blockType={piece.blockType} />
  }
}

const Nothing = () => null

/** What an answer holds besides its text. One that was written wrongly costs its own place alone. */
export const AnswerBlock = memo((props: AnswerBlockProps) => (
  <FailureBoundary of={props.piece} Fallback={Nothing}>
    <Block {...props} />
  </FailureBoundary>
))

const styles = StyleSheet.create({ closing: { marginTop: Spacing.XS, ...italicFace } })
