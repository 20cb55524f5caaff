import { showAlert } from '@/platform/alert'
import { openKeyValueStore } from '@/platform/kv'
import type { Permission, PermissionStatus, SystemPermissions } from './types'

export type { MediaPermission, PermissionStatus } from './types'

const store = openKeyValueStore('device')
const NOTIFICATIONS = 'notifications-allowed'

// The page draws notifications itself, so this is a setting of the app. As on Android, it is on by default.
const notificationStatus = () => (store.getBoolean(NOTIFICATIONS) === false ? 'blocked' : 'granted')

const states = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const

async function checkDevice(name: 'camera' | 'microphone'): Promise<PermissionStatus> {
  if (!navigator.mediaDevices) return 'unavailable'
  try {
    const { state } = await navigator.permissions.query({ name: name as PermissionName })
    return states[state]
  } catch {
    return 'denied' // some browsers cannot query this; requesting the device still works
  }
}

async function requestDevice(name: 'camera' | 'microphone'): Promise<PermissionStatus> {
  if (!navigator.mediaDevices) return 'unavailable'
  try {
    const stream = await navigator.mediaDevices.getUserMedia({
      video: name === 'camera',
      audio: name === 'microphone',
    })
    for (const track of stream.getTracks()) track.stop()
    return 'granted'
  } catch (error) {
    return (error as Error).name === 'NotAllowedError' ? 'blocked' : 'unavailable'
  }
}

const check = async (permission: Permission): Promise<PermissionStatus> => {
  if (permission === 'notifications') return notificationStatus()
  // A browser has no photo library: its file dialog needs no permission.
  return permission === 'camera' || permission === 'microphone' ? checkDevice(permission) : 'granted'
}

const request = async (permission: Permission) =>
  permission === 'camera' || permission === 'microphone' ? requestDevice(permission) : check(permission)

const each =
  (ask: (permission: Permission) => Promise<PermissionStatus>) =>
  async <P extends Permission>(permissions: P[]) => {
    const entries: [P, PermissionStatus][] = []
    for (const permission of permissions) entries.push([permission, await ask(permission)])
    return Object.fromEntries(entries) as Record<P, PermissionStatus>
  }

async function openSettings() {
  const isOn = notificationStatus() === 'granted'
  showAlert(
    'App settings',
    `Notifications are ${isOn ? 'on' : 'off'}.\nCamera and microphone are allowed in the browser, beside the address.`,
    [
      { text: 'Close', style: 'cancel' },
      {
        text: isOn ? 'Turn notifications off' : 'Turn notifications on',
        onPress: () => {
          store.set(NOTIFICATIONS, !isOn)
          window.location.reload() // phones also restart an app whose permissions change
        },
      },
    ],
    { cancelable: true },
  )
}

export const systemPermissions: SystemPermissions = {
  check,
  request,
  checkMany: each(check),
  requestMany: each(request),
  openSettings,
  openNotificationSettings: openSettings,
}
