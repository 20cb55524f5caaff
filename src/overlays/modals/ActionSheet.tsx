import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { PortalHostName } from '@/foundation/constants/AppConstants'
import { waitForKeyboardHidden } from '@/foundation/hooks/waitForKeyboardHidden'
import { showSystemActionSheet } from '@/platform/action-sheet'
import { Portal } from '../hosts/portal'
import type { ActionSheetConfig, ActionSheetHost } from '../hosts/types'
import { SheetContainer } from './SheetContainer'
import { systemActionSheet } from './systemActionSheet'

type Shown = { config: ActionSheetConfig; opening: number }

/** Action sheet at the bottom of the window: the system's on iOS, the app's own on other platforms. */
export function ActionSheet({ ref }: { ref: Ref<ActionSheetHost> }) {
  const [shown, setShown] = useState<Shown>()
  /**
   * Key of the sheet that `show` fills. Changes once a sheet starts to close, so that `show` opens a new one.
   */
  const current = useRef(0)
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)

  const leave = (opening: number) => {
    if (opening === current.current) current.current += 1
  }
  const hide = () => {
    clearTimeout(waiting.current)
    current.current += 1
    setShown(undefined)
  }
  const show = (config: ActionSheetConfig) => {
    if (showSystemActionSheet) {
      const { sheet, choose } = systemActionSheet(config)
      return showSystemActionSheet(sheet, choose)
    }
    clearTimeout(waiting.current)
    waiting.current = waitForKeyboardHidden(() => setShown({ config, opening: current.current }))
  }
  useImperativeHandle(ref, () => ({ show, hide }))

  if (!shown) return null
  const { config, opening } = shown
  return (
    <Portal hostName={PortalHostName.RootSheet}>
      <SheetContainer
        key={opening}
        config={config}
        onLeaving={() => leave(opening)}
        onGone={() => setShown((now) => (now?.opening === opening ? undefined : now))}
      />
    </Portal>
  )
}
