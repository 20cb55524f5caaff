import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { AlertSheet } from '@/overlays/modals/AlertSheet'
import { systemPermissions } from '@/platform/permissions'

const Bell = () => <LottieView source={lotties.bell} autoPlay loop style={GlobalStyle.lottieDefault} />

const openSettings = () => void systemPermissions.openNotificationSettings().catch(() => undefined)

/** Asks a user who has refused notifications to allow them in the system settings. */
export const NotificationPermissionSheet = () => (
  <AlertSheet
    CustomIcon={Bell}
    txTitle="notification.popup.permission.title"
    txDesc="notification.popup.permission.desc"
    textConfirmBtn="notification.popup.permission.btnConfirm"
    textCancelBtn="notification.popup.permission.btnCancel"
    isReverseButtons
    isUseSafeArea
    onConfirm={openSettings}
  />
)
