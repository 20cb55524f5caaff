import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { AnswerPiece } from '../answer/answerPieces'

export type AnswerBlockProps = {
  piece: Exclude<AnswerPiece, { kind: 'text' }>
  /** Only the last answer of a chat offers further questions. */
  showSuggestions: boolean
  onPressSuggestion: (text: string) => void
  onPressImage: (source: string) => void
}

/** What an answer holds besides its text. */
export function AnswerBlock({ piece }: AnswerBlockProps) {
  if (piece.kind !== 'closing') return null
  return (
    <BaseText variant="subtitle2" textColor={Colors.black_03} style={styles.closing}>
      {piece.text}
    </BaseText>
  )
}

const styles = StyleSheet.create({ closing: { marginTop: Spacing.XS, fontStyle: 'italic' } })
