import { type KeyValueStore, openKeyValueStore } from '@/platform/kv'

const USER_ID = '@USERID'

const store = openKeyValueStore()

const storedPerson = () => {
  try {
    return store.getString(USER_ID)
  } catch {
    return undefined
  }
}

let person = storedPerson()

export const hasUser = () => person !== undefined

/**
 * Whether the stored data still belongs to this tab's user. Browser tabs share the storage, so another tab
 * may have signed the user out or another user in.
 */
export const isStoredForUs = () => storedPerson() === person

/** Runs a change only if the stored data still belongs to this tab's user. */
const change = (work: () => void) => {
  if (!isStoredForUs()) return
  work()
  person = storedPerson()
}

// Not `...store`: on phones the store inherits its functions from native code, and they need their `this`.
export const storage: KeyValueStore = {
  getString: (key) => store.getString(key),
  getNumber: (key) => store.getNumber(key),
  getBoolean: (key) => store.getBoolean(key),
  getAllKeys: () => store.getAllKeys(),
  set: (key, value) => change(() => store.set(key, value)),
  remove: (key) => change(() => store.remove(key)),
  clearAll: () => change(() => store.clearAll()),
}
