// React Native's own `fetch` resolves only when the whole response has arrived.
import { fetch } from 'expo/fetch'
import { Platform } from 'react-native'
import type { PlainFetch } from './types'

export const plainFetch: PlainFetch = async (url, request) => {
  const answer = await fetch(url, request)
  if (Platform.OS !== 'android') return answer
  // On Android, these methods resolve with half a file if the connection breaks. Those of a clone read the body
  // as a stream, and reject. `json` calls `text`.
  return Object.assign(answer, {
    arrayBuffer: () => answer.clone().arrayBuffer(),
    text: () => answer.clone().text(),
  })
}
