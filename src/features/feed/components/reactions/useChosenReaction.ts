import { useRef } from 'react'
import { EmojiLookup } from './EmojiLookup'

/**
 * For a button that reacts: a tap takes the viewer's reaction back or likes, and what is chosen already is not
 * submitted again. `onSubmit` receives a reaction or "remove".
 */
export function useChosenReaction(
  emojiReacted: string | null | undefined,
  onSubmit: (action: string) => void,
) {
  // What was submitted last counts until the property says something new: a second quick press must not send it again.
  const held = useRef({ emojiReacted, current: EmojiLookup.getEmojiById(emojiReacted)?.id })
  if (held.current.emojiReacted !== emojiReacted) {
    held.current = { emojiReacted, current: EmojiLookup.getEmojiById(emojiReacted)?.id }
  }

  const submit = (id?: string) => {
    if (held.current.current === id) return
    held.current.current = EmojiLookup.getEmojiById(id)?.id
    onSubmit(held.current.current ?? 'remove')
  }
  return { tap: () => submit(held.current.current ? undefined : 'like'), submit }
}
