import { useState } from 'react'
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

  const toggle = () => {
    setIsOpen(!isOpen)
    if (isOpen) return hideBottomSheet()
    runAfterInteractions(() =>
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
