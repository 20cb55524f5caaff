import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { ReactionBar } from './ReactionBar'
import { RenderEmojiSVG } from './RenderEmojiSVG'
import { useChosenReaction } from './useChosenReaction'

type Props = {
  /** The user's reaction. */
  emojiReacted?: string | null
  /** Receives a reaction or "remove". */
  onSubmitReaction: (action: string) => void
}

const labelColor = (reaction?: string | null) => {
  if (!reaction) return Colors.grey_02
  return reaction === 'love' ? Colors.red_03 : Colors.orange_06
}

/** A tap likes the post or removes the reaction. A long press shows all reactions. */
export const ReactPostButton = memo(function ReactPostButton({ emojiReacted, onSubmitReaction }: Props) {
  const { tap, submit } = useChosenReaction(emojiReacted, onSubmitReaction)
  return (
    <ReactionBar isChosen={Boolean(emojiReacted)} onPressAction={tap} onSubmitReaction={submit}>
      <View style={styles.content}>
        <RenderEmojiSVG emoji={emojiReacted} size={20} />
        <BaseText
          variant="subtitle2"
          fontStyle="medium"
          textColor={labelColor(emojiReacted)}
          multilangKey="orvex.post.reaction"
          multilangOptions={{ context: emojiReacted || 'like' }}
        />
      </View>
    </ReactionBar>
  )
}, isEqual)

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.XS },
})
