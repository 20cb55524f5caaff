// React Native's own `fetch` resolves only when the whole response has arrived.
import { fetch } from 'expo/fetch'
import type { PlainFetch } from './types'

export const plainFetch: PlainFetch = (url, request) => fetch(url, request)
