import { useRef, useState } from 'react'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { hideBottomSheet, showBottomSheet } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import type { TabRouteName } from './tabBarConfig'

type Navigation = { navigate(route: TabRouteName): void }

/** The sheet with the tabs that found no room on the bar, and whether it is open. */
export function useMoreSheet(navigation: Navigation) {
  const [isOpen, setIsOpen] = useState(false)

  useEventEmitter('moreBottomSheetClose', () => setIsOpen(false))
  useEventEmitter(
    'moreBottomSheetPressItem',
    (route: TabRouteName) => {
      setIsOpen(false)
      hideBottomSheet()
      // The sheet is on its way out before the new tab takes the time to draw.
      setTimeout(() => navigation.navigate(route), 0)
    },
    [navigation],
  )

  const opening = useRef<{ cancel(): void }>(undefined)
  const toggle = () => {
    setIsOpen(!isOpen)
    // The second of two quick taps comes before there is a sheet to hide.
    opening.current?.cancel()
    if (isOpen) return hideBottomSheet()
    opening.current = runAfterInteractions(() =>
      showBottomSheet('moreBottomSheet', {
        props: {},
        options: {
          isShowAboveBottomBar: true,
          onClose: () => MyEventEmitter.emit('moreBottomSheetClose'),
        },
      }),
    )
  }
  return { isOpen, toggle }
}
