export interface RemoteSettings {
  /** Fetches the settings without using a cache. Rejects if they cannot be fetched. */
  fetchAndActivate(): Promise<void>
  /** Empty or false for an unknown key and before activation. */
  getString(key: string): string
  getBoolean(key: string): boolean
}
