import { useCallback, useRef, useState } from 'react'
import type { View } from 'react-native'
import type { Box } from './placeMenu'

/** What a `DropdownMenu` needs: `anchor` goes to a view with `collapsable={false}`, from which the menu drops down. */
export function useDropdown() {
  const anchor = useRef<View>(null)
  const [box, setBox] = useState<Box>()
  const open = useCallback(
    () => anchor.current?.measureInWindow((x, y, width, height) => setBox({ x, y, width, height })),
    [],
  )
  const close = useCallback(() => setBox(undefined), [])
  return { anchor, open, menu: { box, close } }
}
