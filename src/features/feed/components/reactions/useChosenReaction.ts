import { useRef } from 'react'
import { EmojiLookup } from './EmojiLookup'

/**
 * For reaction buttons. A tap removes the user's reaction, or adds a like if there is none. Choosing the
 * current reaction again submits nothing. `onSubmit` receives a reaction or "remove".
 */
export function useChosenReaction(
  emojiReacted: string | null | undefined,
  onSubmit: (action: string) => void,
) {
  // Remembers the last submitted reaction until the prop changes, so that a second quick tap does not submit
  // it again.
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
