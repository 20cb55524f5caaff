export type KeyValue = string | number | boolean

/** A synchronous store. Read each value with the getter for the type with which it was written. */
export interface KeyValueStore {
  getString(key: string): string | undefined
  getNumber(key: string): number | undefined
  getBoolean(key: string): boolean | undefined
  set(key: string, value: KeyValue): void
  remove(key: string): void
  clearAll(): void
  getAllKeys(): string[]
}

/** Opens a store by name. Without a name, opens the app's default store, which is encrypted on phones. */
export type OpenKeyValueStore = (name?: string) => KeyValueStore
