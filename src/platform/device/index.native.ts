import * as Application from 'expo-application'
import Constants from 'expo-constants'
import * as ExpoDevice from 'expo-device'
import { getLocales } from 'expo-localization'
import { Platform } from 'react-native'
import type { Device } from './types'

export type { Device } from './types'

const os = Platform.OS === 'ios' ? 'ios' : 'android'
const [locale] = getLocales()
// The script only tells Chinese apart, and on Android the region already does.
const script = os === 'ios' && locale.languageCode === 'zh' ? locale.languageScriptCode : null
const language = [locale.languageCode ?? 'en', script].filter(Boolean).join('-')

export const device: Device = {
  os,
  platform: os,
  apiLevel: os === 'android' ? (ExpoDevice.platformApiLevel ?? 0) : 0,
  localeId: [language, locale.regionCode].filter(Boolean).join('_'),
  appVersion: Application.nativeApplicationVersion ?? '',
  isEmulator: !ExpoDevice.isDevice,
  getUniqueId: async () =>
    (os === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '',
  getUserAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? undefined,
}
