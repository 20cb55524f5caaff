import { getRandomBytes } from 'expo-crypto'
import * as SecureStore from 'expo-secure-store'
import { createMMKV } from 'react-native-mmkv'
import { createMemoryStore } from './createTextStore'
import type { OpenKeyValueStore } from './types'

export type { KeyValueStore } from './types'

const KEY_NAME = 'default-store-key'
// A push message can start the app in the background while the phone is locked.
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
    // The keychain is closed until the first unlock after a restart. What is stored stays untouched.
    return createMemoryStore()
  }
}
