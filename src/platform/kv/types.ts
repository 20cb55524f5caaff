export type KeyValue = string | number | boolean

/** A named synchronous store; a value is read back with the operation of the kind it was written with. */
export interface KeyValueStore {
  getString(key: string): string | undefined
  getNumber(key: string): number | undefined
  getBoolean(key: string): boolean | undefined
  set(key: string, value: KeyValue): void
  remove(key: string): void
  clearAll(): void
  getAllKeys(): string[]
}

/** Without a name the app's default store is opened; on devices that one is encrypted. */
export type OpenKeyValueStore = (name?: string) => KeyValueStore
