import { device } from '@/platform/device'

const isIos = device.os === 'ios'

/** An iPhone slants no letters by itself, and the app's faces have no italic form: there the system's take their place. */
export const italicFace = { ...(isIos && { fontFamily: 'System' }), fontStyle: 'italic' } as const

/** Letters of equal width. */
export const monospace = isIos ? 'Menlo' : 'monospace'
