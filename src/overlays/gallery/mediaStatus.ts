import type { MediaPermission, PermissionStatus } from '@/platform/permissions'

type System = { platform: 'ios' | 'android'; apiLevel: number }

const isRefused = (status?: PermissionStatus) => status === 'denied' || status === 'blocked'

/** Combines the permissions of each system into one status for access to pictures. */
export function mediaStatus(
  { platform, apiLevel }: System,
  statusOf: (permission: MediaPermission) => PermissionStatus | undefined,
): PermissionStatus {
  if (platform === 'ios') return statusOf('ios.permission.PHOTO_LIBRARY') ?? 'unavailable'
  if (apiLevel < 33) return statusOf('android.permission.READ_EXTERNAL_STORAGE') ?? 'unavailable'
  const kinds = ['android.permission.READ_MEDIA_IMAGES', 'android.permission.READ_MEDIA_VIDEO'] as const
  if (!kinds.some((kind) => isRefused(statusOf(kind)))) return 'granted'
  const isPartial = statusOf('android.permission.READ_MEDIA_VISUAL_USER_SELECTED') === 'granted'
  return isPartial ? 'limited' : 'denied'
}
