import { observer } from 'mobx-react-lite'
import { type Ref, useEffect, useImperativeHandle, useLayoutEffect } from 'react'
import { PortalHostName } from '@/foundation/constants/AppConstants'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { ContainerHandler } from './ContainerHandler'
import { Portal } from './portal'
import { rootSheetState as state } from './rootSheetState'
import { SheetBoundary } from './SheetBoundary'
import { forgetSheet, sheetOf } from './sheetRegistry'
import type { SheetHost } from './types'

/** The app's single bottom sheet. Renders the component that is registered under the requested name. */
export const RootBottomSheet = observer(function RootBottomSheet({ ref }: { ref: Ref<SheetHost> }) {
  useImperativeHandle(
    ref,
    () => ({
      show: state.show,
      hide: state.hide,
      hideUnlessRequired: state.hideUnlessRequired,
      get isOpen() {
        return state.currentSheet !== undefined
      },
    }),
    [],
  )
  useLayoutEffect(() => state.dismiss, [])
  useEffect(() => navigationRef.addListener('state', state.followScreen), [])

  const { currentSheet, sheetProps, bottomSheetProps, opening } = state
  const Sheet = currentSheet && sheetOf(currentSheet)
  if (!Sheet) return null

  const giveUp = () => {
    forgetSheet(currentSheet)
    state.closed()
  }
  return (
    <Portal hostName={PortalHostName.RootSheet}>
      <ContainerHandler key={opening} sheet={currentSheet} {...bottomSheetProps}>
        {(maxHeightAnimated) => (
          <SheetBoundary onFailed={giveUp}>
            <Sheet {...sheetProps} maxHeightAnimated={maxHeightAnimated} />
          </SheetBoundary>
        )}
      </ContainerHandler>
    </Portal>
  )
})
