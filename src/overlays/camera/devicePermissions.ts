import { isAllowed } from '@/foundation/permissions/permissions'
import { i18n } from '@/i18n/i18n'
import { showAlert } from '@/platform/alert'
import { systemPermissions } from '@/platform/permissions'

/** Offers to open the system settings, where the user can still grant a denied permission. */
function offerSettings(permission: 'camera' | 'microphone') {
  const text = (name: string) => i18n.t(`general.permissions.${permission}.alert.${name}`)
  showAlert(
    text('title'),
    text('desc'),
    [
      { text: text('confirm'), onPress: () => void systemPermissions.openSettings().catch(() => {}) },
      { text: text('cancel'), style: 'cancel' },
    ],
    { cancelable: true },
  )
}

const handleDevice = (permission: 'camera' | 'microphone') => async () => {
  try {
    if ((await systemPermissions.check(permission)) === 'granted') return true
    const isUsable = isAllowed(await systemPermissions.request(permission))
    if (!isUsable) offerSettings(permission)
    return isUsable
  } catch {
    return false
  }
}

export const handleUseCameraPermission = handleDevice('camera')
export const handleUseMicrophonePermission = handleDevice('microphone')
