import { applicationId } from 'expo-application'
import { Camera } from 'expo-camera'
import * as MediaLibrary from 'expo-media-library'
import * as Notifications from 'expo-notifications'
// biome-ignore lint/correctness/useReactNativePlatformComponents: only called with Android's own permissions
import { type Permission as AndroidPermission, Linking, PermissionsAndroid, Platform } from 'react-native'
import type { MediaPermission, Permission, PermissionStatus, SystemPermissions } from './types'

export type { MediaPermission, PermissionStatus } from './types'

interface Answer {
  granted: boolean
  canAskAgain: boolean
  accessPrivileges?: 'all' | 'limited' | 'none'
}

const toStatus = ({ granted, canAskAgain, accessPrivileges }: Answer): PermissionStatus => {
  if (accessPrivileges === 'limited') return 'limited'
  if (granted) return 'granted'
  return canAskAgain ? 'denied' : 'blocked'
}

const toNotificationStatus = (answer: Notifications.NotificationPermissionsStatus): PermissionStatus => {
  if (answer.ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL) return 'limited'
  return toStatus(answer)
}

type Ask = () => Promise<PermissionStatus>

const services: Record<'camera' | 'microphone' | 'notifications' | 'photos', { check: Ask; request: Ask }> = {
  camera: {
    check: async () => toStatus(await Camera.getCameraPermissionsAsync()),
    request: async () => toStatus(await Camera.requestCameraPermissionsAsync()),
  },
  microphone: {
    check: async () => toStatus(await Camera.getMicrophonePermissionsAsync()),
    request: async () => toStatus(await Camera.requestMicrophonePermissionsAsync()),
  },
  notifications: {
    check: async () => toNotificationStatus(await Notifications.getPermissionsAsync()),
    request: async () => toNotificationStatus(await Notifications.requestPermissionsAsync()),
  },
  photos: {
    check: async () => toStatus(await MediaLibrary.getPermissionsAsync()),
    request: async () => toStatus(await MediaLibrary.requestPermissionsAsync()),
  },
}

const isAndroidMedia = (permission: Permission): permission is MediaPermission =>
  permission.startsWith('android.')

const serviceOf = (permission: Permission) => services[permission as keyof typeof services] ?? services.photos

/** Up to Android 12 the photo library can only be read with the permission to write. */
const withWriting = (permission: MediaPermission) =>
  (permission === 'android.permission.READ_EXTERNAL_STORAGE'
    ? [permission, 'android.permission.WRITE_EXTERNAL_STORAGE']
    : [permission]) as AndroidPermission[]

const check = async (permission: Permission): Promise<PermissionStatus> => {
  if (!isAndroidMedia(permission)) return serviceOf(permission).check()
  const answers = await Promise.all(withWriting(permission).map((each) => PermissionsAndroid.check(each)))
  return answers.every(Boolean) ? 'granted' : 'denied'
}

const androidAnswers = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const

async function requestMany<P extends Permission>(permissions: P[]) {
  const media = permissions.flatMap((each) => (isAndroidMedia(each) ? withWriting(each) : []))
  // Android shows a single dialog for related permissions if they are requested together.
  const answers: Record<string, keyof typeof androidAnswers> = media.length
    ? await PermissionsAndroid.requestMultiple(media)
    : {}
  const statuses: Partial<Record<P, PermissionStatus>> = {}
  for (const permission of permissions) {
    const answer = answers[permission]
    statuses[permission] = answer ? androidAnswers[answer] : await serviceOf(permission).request()
  }
  return statuses as Record<P, PermissionStatus>
}

export const systemPermissions: SystemPermissions = {
  check,
  request: async (permission) => (await requestMany([permission]))[permission],
  checkMany: async (permissions) => {
    const entries = await Promise.all(permissions.map(async (each) => [each, await check(each)]))
    return Object.fromEntries(entries)
  },
  requestMany,
  openSettings: () => Linking.openSettings(),
  openNotificationSettings: () =>
    Platform.OS === 'android'
      ? Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
          { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
        ])
      : Linking.openSettings(),
}
