import type { PlainFetch } from './types'

export const plainFetch: PlainFetch = (url, request) => fetch(url, request)
