import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { PortalHostName } from '@/foundation/constants/AppConstants'
import { waitForKeyboardHidden } from '@/foundation/hooks/waitForKeyboardHidden'
import { showSystemActionSheet } from '@/platform/action-sheet'
import { Portal } from '../hosts/portal'
import type { ActionSheetConfig, ActionSheetHost } from '../hosts/types'
import { SheetContainer } from './SheetContainer'
import { systemActionSheet } from './systemActionSheet'

type Shown = { config: ActionSheetConfig; opening: number }

/** The short choice that rises from the bottom: the system's on iOS, the app's own elsewhere. */
export function ActionSheet({ ref }: { ref: Ref<ActionSheetHost> }) {
  const [shown, setShown] = useState<Shown>()
  const leaving = useRef(false)

  const hide = () => setShown(undefined)
  const show = (config: ActionSheetConfig) => {
    if (showSystemActionSheet) {
      const { sheet, choose } = systemActionSheet(config)
      return showSystemActionSheet(sheet, choose)
    }
    waitForKeyboardHidden(() => {
      // An open sheet changes its content; one that is sliding out is followed by a new one.
      const isNew = leaving.current
      leaving.current = false
      setShown((old) => ({ config, opening: (old?.opening ?? 0) + (isNew ? 1 : 0) }))
    })
  }
  useImperativeHandle(ref, () => ({ show, hide }))

  if (!shown) return null
  const { config, opening } = shown
  return (
    <Portal hostName={PortalHostName.RootSheet}>
      <SheetContainer
        key={opening}
        config={config}
        onLeaving={() => {
          leaving.current = true
        }}
        onGone={() => {
          leaving.current = false
          setShown((now) => (now?.opening === opening ? undefined : now))
        }}
      />
    </Portal>
  )
}
