import { useRef, useState } from 'react'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { hideBottomSheet, showBottomSheet } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import type { TabRouteName } from './tabBarConfig'

type Navigation = { navigate(route: TabRouteName): void }

/** Opens and closes the sheet with the tabs that do not fit on the tab bar. */
export function useMoreSheet(navigation: Navigation) {
  const [isOpen, setIsOpen] = useState(false)

  useEventEmitter('moreBottomSheetClose', () => setIsOpen(false))
  useEventEmitter(
    'moreBottomSheetPressItem',
    (route: TabRouteName) => {
      setIsOpen(false)
      hideBottomSheet()
      // Start to close the sheet before the new tab renders, which takes time.
      setTimeout(() => navigation.navigate(route), 0)
    },
    [navigation],
  )

  const opening = useRef<{ cancel(): void }>(undefined)
  const toggle = () => {
    setIsOpen(!isOpen)
    // A quick second tap arrives before the sheet has opened, so cancel the opening.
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
