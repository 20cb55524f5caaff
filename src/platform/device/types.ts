export interface Device {
  os: 'ios' | 'android' | 'web'
  /** The phone system whose behaviour to follow: a browser behaves like Android. */
  platform: 'ios' | 'android'
  /** Android's API level; 0 elsewhere. */
  apiLevel: number
  /** Language and region joined by "_", such as vi_VN or zh-Hant_TW. */
  localeId: string
  appVersion: string
  isEmulator: boolean
  /** Whether the time zone has changed since the start. Scripts on phones keep the old one until a restart. */
  hasNewTimeZone(): boolean
  getUniqueId(): Promise<string>
  /** Undefined in a browser, which always sends its own. */
  getUserAgent(): Promise<string | undefined>
}
