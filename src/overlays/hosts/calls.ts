import { createRef, useCallback, useSyncExternalStore } from 'react'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import type { SheetName, SheetProps } from '@/foundation/registries/sheetProps'

import type {
  ActionSheetConfig,
  ActionSheetHost,
  ActionStatusHost,
  ActionStatusOptions,
  AlertHost,
  AlertModalOptions,
  BottomSheetOptions,
  MediaHost,
  MediaItem,
  RootOverlay,
  RootOverlayHost,
  SheetHost,
  ShowSheetArgs,
  SnackBarHost,
  SnackBarOptions,
} from './types'

// What any code of the app calls to open and close an overlay. This module knows neither the hosts nor the
// sheets, so that sheets may import it. A call does nothing while its host is not mounted.

export const rootSheetRef = createRef<SheetHost>()
export const refActionSheet = createRef<ActionSheetHost>()
export const snackBarRef = createRef<SnackBarHost>()
export const mediaModalRef = createRef<MediaHost>()
export const rootOverlayRef = createRef<RootOverlayHost>()
export const actionStatusModalRef = createRef<ActionStatusHost>()
export const alertModalRef = createRef<AlertHost>()

type SheetArgs<Props> = undefined extends Props
  ? [args?: { props?: Props; options?: BottomSheetOptions }]
  : [args: { props: Props; options?: BottomSheetOptions }]

export const showBottomSheet = <Name extends SheetName>(name: Name, ...[args]: SheetArgs<SheetProps[Name]>) =>
  rootSheetRef.current?.show(name, args as ShowSheetArgs)
export const hideBottomSheet = () => rootSheetRef.current?.hide()

const SHEET_GONE_MS = 500

/** Closes the sheet, then goes on to what was chosen in it. Whoever has left the screen meanwhile is left alone. */
export function leaveSheetFor(next: () => void, wait = SHEET_GONE_MS) {
  const isStillHere = screenStaysInFront()
  hideBottomSheet()
  setTimeout(() => isStillHere() && next(), wait)
}

export const showActionSheet = (config: ActionSheetConfig) => refActionSheet.current?.show(config)
export const hideActionSheet = () => refActionSheet.current?.hide()

export const showSnackBar = (options: SnackBarOptions) => snackBarRef.current?.show(options)
export const hideSnackBar = () => snackBarRef.current?.hide()

export const showAlertModal = (options: AlertModalOptions) => alertModalRef.current?.show(options)

/** How something has ended. A question that stands meanwhile, such as whether to leave unsaved edits, is answered by it. */
export function showActionStatus(options: ActionStatusOptions) {
  for (const host of [refActionSheet, alertModalRef]) host.current?.hide()
  actionStatusModalRef.current?.show(options)
}

export const showMedia = (items: MediaItem[], index = 0) => mediaModalRef.current?.show(items, index)

/** Before a message or link from outside opens a screen: what is open belongs to the one that it covers. */
export function clearTheWay() {
  rootSheetRef.current?.giveWay()
  for (const host of [refActionSheet, alertModalRef, actionStatusModalRef, mediaModalRef])
    host.current?.hide()
}

export const showRootOverlayEntry = (entry: RootOverlay) => rootOverlayRef.current?.show(entry)
export const hideRootOverlayEntry = () => rootOverlayRef.current?.hide()

const rootOverlayHeight = () => rootOverlayRef.current?.height ?? 0

/** The height of the bar shown over the screens; lists pad their end by it. */
export function useInsetRootOverlay() {
  const subscribe = useCallback((changed: () => void) => {
    const subscription = MyEventEmitter.addListener('heightOverlayChange', changed)
    return () => subscription.remove()
  }, [])
  return useSyncExternalStore(subscribe, rootOverlayHeight)
}
