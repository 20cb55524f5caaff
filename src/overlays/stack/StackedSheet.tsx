import { observer } from 'mobx-react-lite'
import { type ReactNode, type Ref, useEffect, useId, useImperativeHandle, useRef, useState } from 'react'
import { PortalHostName } from '@/foundation/constants/AppConstants'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { Portal } from '../hosts/portal'
import { SheetBoundary } from '../hosts/SheetBoundary'
import { StackedSheetView, type StackedSheetViewProps } from './StackedSheetView'
import { sheetStack } from './sheetStack'

export type StackedSheetRef = {
  /** Shows this sheet in place of the visible one. */
  present(): void
  /** Closes this sheet and shows the one that it covered. */
  dismiss(): void
}

type Props = Pick<StackedSheetViewProps, 'height' | 'drag'> & {
  ref: Ref<StackedSheetRef>
  /** Called with 0 when the sheet is shown, and with -1 when it is closed or covered. */
  onChange?: (index: number) => void
  /** Mounted again each time the sheet is presented. */
  children: () => ReactNode
}

/**
 * One sheet of a stack, such as a menu whose rows open further sheets. Each sheet has its own backdrop,
 * height and drag gesture. Back, or leaving the screen, closes the whole stack.
 */
export const StackedSheet = observer(function StackedSheet({ ref, onChange, children, ...look }: Props) {
  const id = useId()
  const [opening, setOpening] = useState(0)
  const [isDrawn, setIsDrawn] = useState(false)
  const isPresented = sheetStack.sheets.includes(id)
  const isOnTop = sheetStack.top === id

  const dismiss = () => sheetStack.dismiss(id)
  useImperativeHandle(ref, () => ({
    present() {
      if (!sheetStack.sheets.includes(id)) setOpening((count) => count + 1)
      setIsDrawn(true)
      sheetStack.present(id)
    },
    dismiss: () => sheetStack.dismiss(id),
  }))
  useEffect(() => () => sheetStack.dismiss(id), [id])
  useEffect(
    () => (isPresented ? navigationRef.addListener('state', sheetStack.followScreen) : undefined),
    [isPresented],
  )

  const told = useRef(false)
  useEffect(() => {
    if (told.current === isOnTop) return
    told.current = isOnTop
    onChange?.(isOnTop ? 0 : -1)
  }, [isOnTop, onChange])

  if (!isDrawn) return null
  return (
    <Portal hostName={PortalHostName.RootSheet}>
      <StackedSheetView
        key={opening}
        {...look}
        isOnTop={isOnTop}
        isPresented={isPresented}
        onDismiss={dismiss}
        onGone={() => setIsDrawn(false)}
      >
        <SheetBoundary onFailed={dismiss}>{children()}</SheetBoundary>
      </StackedSheetView>
    </Portal>
  )
})
