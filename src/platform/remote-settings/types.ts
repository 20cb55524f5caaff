export interface RemoteSettings {
  /** Asks the service afresh; rejects when the settings cannot be fetched. */
  fetchAndActivate(): Promise<void>
  /** Empty or false for an unknown key and before activation. */
  getString(key: string): string
  getBoolean(key: string): boolean
}
