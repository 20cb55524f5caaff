import { memo } from 'react'
import { BaseText } from '@/design-system/text/BaseText'
import { Colors } from '@/design-system/theme/tokens'
import { EmojiLookup } from '../../../components/reactions/EmojiLookup'
import { ReactionBar } from '../../../components/reactions/ReactionBar'
import { useChosenReaction } from '../../../components/reactions/useChosenReaction'

type Props = {
  /** The user's reaction. */
  emojiReacted?: string | null
  /** Receives a reaction or "remove". */
  onSubmitReaction: (action: string) => void
}

const colorOf = (id?: string) => {
  if (!id) return Colors.grey_04
  return id === 'love' ? Colors.red_01 : Colors.orange_05
}

/** A tap likes the comment or removes the reaction. A long press shows all reactions. */
export const ReactCommentButton = memo(function ReactCommentButton(props: Props) {
  const { tap, submit } = useChosenReaction(props.emojiReacted, props.onSubmitReaction)
  const chosen = EmojiLookup.getEmojiById(props.emojiReacted)
  return (
    <ReactionBar isChosen={Boolean(chosen)} onPressAction={tap} onSubmitReaction={submit}>
      <BaseText
        fontStyle="medium"
        textColor={colorOf(chosen?.id)}
        multilangKey={chosen?.displayName ?? 'orvex.post.like'}
      />
    </ReactionBar>
  )
})
