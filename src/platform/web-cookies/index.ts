import type { WebCookies } from './types'

/** Frames in a browser have no origin, so they have no cookies. */
export const webCookies: WebCookies = { headerFor: async () => '', clear: async () => {} }
