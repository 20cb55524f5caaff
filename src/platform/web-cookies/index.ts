import type { WebCookies } from './types'

/** Frames in a browser keep nothing for the app: they are shown without an origin. */
export const webCookies: WebCookies = { headerFor: async () => '', clear: async () => {} }
