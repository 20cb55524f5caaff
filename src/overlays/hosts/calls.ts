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

// Functions to open and close overlays from any code. This module imports neither the hosts nor the sheets,
// so that sheets may import it. A call does nothing while its host is not mounted.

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

/** Closes the sheet, then calls `next`, unless the user has left the screen in the meantime. */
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

/** Shows the result of an action. Closes open questions, such as whether to discard edits. */
export function showActionStatus(options: ActionStatusOptions) {
  for (const host of [refActionSheet, alertModalRef]) host.current?.hide()
  actionStatusModalRef.current?.show(options)
}

export const showMedia = (items: MediaItem[], index = 0) => mediaModalRef.current?.show(items, index)

/** Closes the overlays of the current screen before a notification or link opens another one. */
export function closeOverlays() {
  rootSheetRef.current?.hideUnlessRequired()
  for (const host of [refActionSheet, alertModalRef, actionStatusModalRef, mediaModalRef])
    host.current?.hide()
}

export const showRootOverlayEntry = (entry: RootOverlay) => rootOverlayRef.current?.show(entry)
export const hideRootOverlayEntry = () => rootOverlayRef.current?.hide()

const rootOverlayHeight = () => rootOverlayRef.current?.height ?? 0

/** The height of the bar over the screens. Lists add it to their bottom padding. */
export function useInsetRootOverlay() {
  const subscribe = useCallback((changed: () => void) => {
    const subscription = MyEventEmitter.addListener('heightOverlayChange', changed)
    return () => subscription.remove()
  }, [])
  return useSyncExternalStore(subscribe, rootOverlayHeight)
}
