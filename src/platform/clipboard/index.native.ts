import { getStringAsync, setStringAsync } from 'expo-clipboard'
import type { Clipboard } from './types'

export const clipboard: Clipboard = {
  copyText: async (text) => void (await setStringAsync(text)),
  readText: () => getStringAsync(),
}
