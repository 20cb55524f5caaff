/** "limited": the user allowed partial access. "blocked": the system no longer asks the user. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

export type MediaPermission =
  | 'ios.permission.PHOTO_LIBRARY'
  | 'android.permission.READ_MEDIA_IMAGES'
  | 'android.permission.READ_MEDIA_VIDEO'
  | 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED'
  | 'android.permission.READ_EXTERNAL_STORAGE'

/** For notifications, "limited" also stands for the quiet delivery of iOS. */
export type Permission = 'camera' | 'microphone' | 'notifications' | MediaPermission

export interface SystemPermissions {
  check(permission: Permission): Promise<PermissionStatus>
  request(permission: Permission): Promise<PermissionStatus>
  checkMany<P extends Permission>(permissions: P[]): Promise<Record<P, PermissionStatus>>
  requestMany<P extends Permission>(permissions: P[]): Promise<Record<P, PermissionStatus>>
  /** Opens the app's page in the system settings. */
  openSettings(): Promise<void>
  openNotificationSettings(): Promise<void>
}
