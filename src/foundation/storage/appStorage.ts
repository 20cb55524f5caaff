import { storage } from './ownStorage'

const attempt = <T>(work: () => T): T | undefined => {
  try {
    return work()
  } catch {
    return undefined
  }
}

const parse = <T>(text: string | undefined): T | undefined =>
  text ? attempt(() => JSON.parse(text)) : undefined

const writeJson = (key: string, value: unknown) => {
  const text = JSON.stringify(value)
  if (text === undefined) throw new TypeError(`The value of ${key} has no JSON form`)
  storage.set(key, text)
}

export const getAuthKey = (key: string) => attempt(() => storage.getString(key)) || ''
export const getString = (key: string) => storage.getString(key)
/** Returns undefined for a stored 0. Callers that need 0 use it as their default. */
export const getNumber = (key: string) => attempt(() => storage.getNumber(key)) || undefined
export const getBoolean = (key: string) => storage.getBoolean(key)
export const getObject = <T = any>(key: string) => parse<T>(attempt(() => storage.getString(key)))

export const saveAuthKey = (key: string, value: string | number) => storage.set(key, value)
export const saveString = (key: string, value: string) => attempt(() => storage.set(key, value))
export const saveNumber = (key: string, value: number) => attempt(() => storage.set(key, value))
export const saveBoolean = (key: string, value: boolean) => attempt(() => storage.set(key, value))
export const saveObject = (key: string, value: unknown) => attempt(() => writeJson(key, value))

export const removeItem = (key: string): void => void storage.remove(key)
export const clearStorage = () => storage.clearAll()

// These read and write synchronously. Only their result is wrapped in a promise.
export const loadString = async (key: string) => storage.getString(key)
export const load = async <T = any>(key: string): Promise<T | null> => getObject<T>(key) ?? null
export const save = async (key: string, value: unknown) => writeJson(key, value)
export const remove = async (key: string) => removeItem(key)
export const clear = async () => clearStorage()

export const appStorage = {
  getAuthKey,
  getString,
  getNumber,
  getBoolean,
  getObject,
  saveAuthKey,
  saveString,
  saveNumber,
  saveBoolean,
  saveObject,
  removeItem,
  clearStorage,
  loadString,
  load,
  save,
  remove,
  clear,
}

export default appStorage
