import * as Application from 'expo-application'
import Constants from 'expo-constants'
import * as ExpoDevice from 'expo-device'
import { getCalendars, getLocales } from 'expo-localization'
import { Platform } from 'react-native'
import type { Device } from './types'

const os = Platform.OS === 'ios' ? 'ios' : 'android'

/** Reads the language from the tag, because Android's language code for Indonesian is still "in". */
function readLocaleId() {
  const [locale] = getLocales()
  if (!locale) return 'en'
  const [language] = locale.languageTag.split('-')
  // Only Chinese needs the script. On Android the region already tells its variants apart.
  const script = os === 'ios' && language === 'zh' ? locale.languageScriptCode : null
  return [[language, script].filter(Boolean).join('-'), locale.languageRegionCode].filter(Boolean).join('_')
}

const readTimeZone = () => getCalendars()[0]?.timeZone
const firstTimeZone = readTimeZone()

export const device: Device = {
  os,
  platform: os,
  apiLevel: os === 'android' ? (ExpoDevice.platformApiLevel ?? 0) : 0,
  localeId: readLocaleId(),
  appVersion: Application.nativeApplicationVersion ?? '',
  isEmulator: !ExpoDevice.isDevice,
  hasNewTimeZone: () => readTimeZone() !== firstTimeZone,
  getUniqueId: async () =>
    (os === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '',
  getUserAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? undefined,
}
