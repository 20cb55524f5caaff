import type { KeyValueStore } from './types'

/** A storage that can only hold strings: the browser's local storage, or a map. */
export interface TextPlace {
  get(key: string): string | null | undefined
  set(key: string, text: string): void
  delete(key: string): void
  keys(): string[]
}

export function createTextStore(place: TextPlace): KeyValueStore {
  const read = (key: string, type: 'string' | 'number' | 'boolean') => {
    const text = place.get(key)
    if (text == null) return undefined
    try {
      const value = JSON.parse(text)
      return typeof value === type ? value : undefined
    } catch {
      return undefined // not written by this store
    }
  }
  return {
    getString: (key) => read(key, 'string'),
    getNumber: (key) => read(key, 'number'),
    getBoolean: (key) => read(key, 'boolean'),
    set: (key, value) => place.set(key, JSON.stringify(value)),
    remove: (key) => place.delete(key),
    clearAll: () => place.keys().forEach(place.delete),
    getAllKeys: () => place.keys(),
  }
}

/** A store in memory, for when the real storage cannot be opened. Its values are lost when the app closes. */
export function createMemoryStore(): KeyValueStore {
  const map = new Map<string, string>()
  return createTextStore({
    get: (key) => map.get(key),
    set: (key, text) => void map.set(key, text),
    delete: (key) => void map.delete(key),
    keys: () => [...map.keys()],
  })
}
