import { useCallback, useRef, useState } from 'react'
import type { View } from 'react-native'
import type { Box } from './placeMenu'

/**
 * State for a `DropdownMenu`. Pass `anchor` as ref to the view below which the menu opens, and set
 * `collapsable={false}` on that view.
 */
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
