import { i18n } from '@/i18n/i18n'
import { showAlert } from '@/platform/alert'
import { device } from '@/platform/device'
import { type MediaPermission, type PermissionStatus, systemPermissions } from '@/platform/permissions'

/** A part that the person allowed is enough. */
export const isAllowed = (status: PermissionStatus) => status === 'granted' || status === 'limited'

/** Offers the system settings, where a refused permission can still be given. */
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

const readNotifications = (ask: 'check' | 'request') => async () => {
  try {
    return isAllowed(await systemPermissions[ask]('notifications'))
  } catch {
    return false
  }
}

export const handleUseCameraPermission = handleDevice('camera')
export const handleUseMicrophonePermission = handleDevice('microphone')
export const handleNotificationPermission = readNotifications('request')
export const checkNotificationPermission = readNotifications('check')

/** The photo-library permissions of this system; callers ask for all of them at once. */
export function getMediaPermission(): MediaPermission[] {
  if (device.platform === 'ios') return ['ios.permission.PHOTO_LIBRARY']
  if (device.apiLevel < 33) return ['android.permission.READ_EXTERNAL_STORAGE']
  const media: MediaPermission[] = [
    'android.permission.READ_MEDIA_IMAGES',
    'android.permission.READ_MEDIA_VIDEO',
  ]
  return device.apiLevel < 34 ? media : [...media, 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED']
}
