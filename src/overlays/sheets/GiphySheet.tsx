import { useEffect, useRef } from 'react'
import { gifPicker } from '@/platform/gif-picker'
import type { PickedGif } from '@/platform/gif-picker/types'
import { hideBottomSheet } from '../hosts/calls'

type Props = { onSelected?: (event: PickedGif) => void }

/** Draws nothing itself: the GIF provider's dialog covers the app while this sheet is open. */
export function GiphySheet({ onSelected }: Props) {
  const select = useRef(onSelected)
  select.current = onSelected

  useEffect(() => {
    const endings = [
      gifPicker.onDismissed(hideBottomSheet),
      gifPicker.onSelected((event) => {
        select.current?.(event)
        hideBottomSheet()
        gifPicker.hide()
      }),
    ]
    gifPicker.show()
    return () => {
      for (const end of endings) end()
      gifPicker.hide()
    }
  }, [])
  return null
}
