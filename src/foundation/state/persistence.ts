import { comparer } from 'mobx'
import { applySnapshot, getSnapshot, type IAnyStateTreeNode, onPatch } from 'mobx-state-tree'
import { AppState } from 'react-native'
import { log } from '@/foundation/helpers/log'
import { appStorage } from '@/foundation/storage/appStorage'
import { crashReporter } from '@/platform/crash'
import { runAfterInteractions } from '@/platform/interactions'
import type { RootStoreInstance, Stores } from '@/shell/composition/stores'

type Fields = Record<string, unknown>
type StoredRecord = { currentVersion?: number; data: Fields }
type PersistedStore = { key: keyof Stores; version: number; whitelist?: string[] }

/**
 * The stores that are restored at start, in this order. Only the fields in `whitelist` are written. A store
 * without any is still restored.
 */
export const persistorConfig: PersistedStore[] = [
  {
    key: 'homeStore',
    version: 1,
    whitelist: ['totalRequestOpen', 'totalTaskOpen', 'hotnewsList', 'quickActionList'],
  },
  { key: 'authStore', version: 2, whitelist: [] },
  { key: 'userStore', version: 1, whitelist: ['profile', 'setting'] },
  { key: 'wikiStore', version: 1, whitelist: ['wikiTypes', 'categories'] },
  { key: 'workStore', version: 1 },
  { key: 'globalSearchStore', version: 1, whitelist: ['recentData'] },
  { key: 'hrProfileStore', version: 1, whitelist: ['expireTime', 'uuid'] },
  { key: 'faceEnrollmentStore', version: 2, whitelist: [] },
]

export const persistStorage = {
  /** Does not wait until the value is saved. If saving fails, the next change writes the value again. */
  setItem: async (key: string, value: unknown) => {
    appStorage.save(key, value).catch(() => undefined)
    return true
  },
  getItem: (key: string): Promise<StoredRecord | null> => appStorage.load(key),
  removeItem: (key: string) => appStorage.remove(key),
}

const storageKey = (key: string) => `ROOT_STORE_${key.toUpperCase()}`

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Stored values override the defaults. Fields that storage lacks keep their default, also inside maps. */
const overlay = (defaults: Fields, stored: Fields) => {
  const merged = { ...defaults, ...stored }
  for (const [name, value] of Object.entries(stored)) {
    const initial = defaults[name]
    if (isRecord(value) && isRecord(initial)) merged[name] = { ...initial, ...value }
  }
  return merged
}

async function rehydrate(rootStore: RootStoreInstance, { key, version }: PersistedStore) {
  const stored = await persistStorage.getItem(storageKey(key))
  if (!stored) return
  if (stored.currentVersion !== undefined && version < stored.currentVersion) {
    throw new Error(`Don't support downgrade version for ${key}: ${version} -> ${stored.currentVersion}`)
  }
  const store = rootStore[key] as IAnyStateTreeNode
  applySnapshot(store, overlay(getSnapshot<Fields>(store), stored.data))
}

/** The fields in `whitelist` as storage will return them, without undefined values. */
const pick = (snapshot: Fields, whitelist: string[]): Fields =>
  JSON.parse(JSON.stringify(Object.fromEntries(whitelist.map((field) => [field, snapshot[field]]))))

/** Saves the changes of one store: `changed` once running interactions have ended, `flush` at once. */
function createWriter(rootStore: RootStoreInstance, { key, version, whitelist = [] }: PersistedStore) {
  const write = async (snapshot: Fields) => {
    const data = pick(snapshot, whitelist)
    const stored = await persistStorage.getItem(storageKey(key))
    if (!comparer.structural(stored?.data, data)) {
      await persistStorage.setItem(storageKey(key), { currentVersion: version, data })
    }
  }
  // Writes run one after another, because each compares its data with what the previous one has stored.
  let last = Promise.resolve()
  let isDue = false
  const flush = () => {
    if (!isDue) return
    isDue = false
    const snapshot = getSnapshot<Fields>(rootStore[key] as IAnyStateTreeNode)
    last = last.then(() => write(snapshot)).catch(() => undefined)
  }
  const changed = () => {
    if (!isDue) runAfterInteractions(flush)
    isDue = true
  }
  return { changed, flush }
}

/** Restores the persisted stores one after another. After that it saves their changes. */
export async function setupRootStore(rootStore: RootStoreInstance) {
  const writers = new Map<string, ReturnType<typeof createWriter>>()
  // One listener at the root, because a listener at each store would create stores that are not needed yet.
  const stopListening = onPatch(rootStore, ({ path }) => writers.get(path.split('/', 2)[1])?.changed())
  // Saves at once when the app leaves the foreground. Otherwise a user who closes the app right after signing
  // in would be signed out at the next start without a connection.
  const leaving = AppState.addEventListener('change', (state) => {
    if (state !== 'active') for (const { flush } of writers.values()) flush()
  })
  for (const entry of persistorConfig) {
    log.green('Store rehydrate:', storageKey(entry.key), '|', 'version:', entry.version)
    try {
      await rehydrate(rootStore, entry)
    } catch (error) {
      if (error instanceof Error) {
        crashReporter.recordError(error)
        crashReporter.log(storageKey(entry.key))
      }
    }
    if (entry.whitelist?.length) writers.set(entry.key, createWriter(rootStore, entry))
  }
  return {
    rootStore,
    unsubscribe: () => {
      stopListening()
      leaving.remove()
    },
  }
}
