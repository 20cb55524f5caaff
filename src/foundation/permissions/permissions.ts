import { device } from '@/platform/device'
import { type MediaPermission, type PermissionStatus, systemPermissions } from '@/platform/permissions'

/** Partial access, for example to selected photos, is enough. */
export const isAllowed = (status: PermissionStatus) => status === 'granted' || status === 'limited'

const readNotifications = (ask: 'check' | 'request') => async () => {
  try {
    return isAllowed(await systemPermissions[ask]('notifications'))
  } catch {
    return false
  }
}

export const handleNotificationPermission = readNotifications('request')
export const checkNotificationPermission = readNotifications('check')

/** The photo-library permissions of this platform. Callers request all of them together. */
export function getMediaPermission(): MediaPermission[] {
  if (device.platform === 'ios') return ['ios.permission.PHOTO_LIBRARY']
  if (device.apiLevel < 33) return ['android.permission.READ_EXTERNAL_STORAGE']
  const media: MediaPermission[] = [
    'android.permission.READ_MEDIA_IMAGES',
    'android.permission.READ_MEDIA_VIDEO',
  ]
  return device.apiLevel < 34 ? media : [...media, 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED']
}
