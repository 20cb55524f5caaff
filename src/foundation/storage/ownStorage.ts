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

/** Tabs of a browser share what is stored: another one may have signed our person out, or somebody else in. */
export const isStoredForUs = () => storedPerson() === person

/** Runs a change unless it would meet what belongs to somebody else by now. */
const change = (work: () => void) => {
  if (!isStoredForUs()) return
  work()
  person = storedPerson()
}

export const storage: KeyValueStore = {
  ...store,
  set: (key, value) => change(() => store.set(key, value)),
  remove: (key) => change(() => store.remove(key)),
  clearAll: () => change(store.clearAll),
}
