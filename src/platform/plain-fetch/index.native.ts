// React Native's own fetch hands over an answer only when it is complete.
import { fetch } from 'expo/fetch'
import type { PlainFetch } from './types'

export const plainFetch: PlainFetch = (url, request) => fetch(url, request)
