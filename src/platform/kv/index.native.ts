import { getRandomBytes } from 'expo-crypto'
import * as SecureStore from 'expo-secure-store'
import { createMMKV } from 'react-native-mmkv'
import { createMemoryStore } from './createTextStore'
import type { OpenKeyValueStore } from './types'

export type { KeyValueStore } from './types'

const KEY_NAME = 'default-store-key'
// The key must be readable while the phone is locked, because a push message can start the app then.
const KEYCHAIN = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }

function readEncryptionKey() {
  const stored = SecureStore.getItem(KEY_NAME, KEYCHAIN)
  if (stored) return stored
  const created = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('')
  SecureStore.setItem(KEY_NAME, created, KEYCHAIN)
  return created
}

export const openKeyValueStore: OpenKeyValueStore = (name) => {
  if (name) return createMMKV({ id: name })
  try {
    return createMMKV({ id: 'default', encryptionKey: readEncryptionKey(), encryptionType: 'AES-256' })
  } catch {
    // The keychain cannot be read between a restart and the first unlock. The stored values stay unchanged.
    return createMemoryStore()
  }
}
