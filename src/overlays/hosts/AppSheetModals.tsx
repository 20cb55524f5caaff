import { computed } from 'mobx'
import { useState } from 'react'
import { PortalHostName } from '@/foundation/constants/AppConstants'
import { useStores } from '@/foundation/state/useStores'
import { MediaModal } from '../media/MediaModal'
import { ActionSheet } from '../modals/ActionSheet'
import { ActionStatusBottomSheet } from '../modals/ActionStatusBottomSheet'
import { AlertModal } from '../modals/AlertModal'
import { SnackBarModal } from '../modals/SnackBarModal'
import {
  actionStatusModalRef,
  alertModalRef,
  mediaModalRef,
  refActionSheet,
  rootOverlayRef,
  rootSheetRef,
  snackBarRef,
} from './calls'
import { Portal } from './portal'
import { RootBottomSheet } from './RootBottomSheet'
import { RootOverlayEntry } from './RootOverlayEntry'

/** Every overlay host, mounted once beside the root navigator for the life of the app. */
export function AppSheetModals() {
  const { bottomNavStore } = useStores()
  const [bottomHeight] = useState(() => computed(() => bottomNavStore.bottomHeight))
  return (
    <>
      <RootOverlayEntry ref={rootOverlayRef} />
      <AlertModal ref={alertModalRef} />
      <ActionStatusBottomSheet ref={actionStatusModalRef} />
      <RootBottomSheet ref={rootSheetRef} />
      <ActionSheet ref={refActionSheet} />
      <MediaModal ref={mediaModalRef} />
      <Portal hostName={PortalHostName.SnackBar}>
        <SnackBarModal ref={snackBarRef} bottomHeightComputed={bottomHeight} />
      </Portal>
    </>
  )
}
