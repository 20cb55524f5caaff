import { createMemoryStore, createTextStore } from './createTextStore'
import type { OpenKeyValueStore } from './types'

export type { KeyValueStore } from './types'

export const openKeyValueStore: OpenKeyValueStore = (name = 'default') => {
  const prefix = `${name}/`
  let storage: Storage
  try {
    storage = window.localStorage
    storage.getItem(prefix) // throws if the user blocks site data
  } catch {
    return createMemoryStore()
  }
  return createTextStore({
    get: (key) => storage.getItem(prefix + key),
    set: (key, text) => storage.setItem(prefix + key, text),
    delete: (key) => storage.removeItem(prefix + key),
    keys: () =>
      Array.from({ length: storage.length }, (_, i) => storage.key(i) ?? '')
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
  })
}
