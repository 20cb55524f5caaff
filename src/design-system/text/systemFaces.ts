import { device } from '@/platform/device'

const isIos = device.os === 'ios'

/**
 * iOS cannot slant a font that has no italic file. The app's fonts have none, so italic text uses the system
 * font there.
 */
export const italicFace = { ...(isIos && { fontFamily: 'System' }), fontStyle: 'italic' } as const

export const monospace = isIos ? 'Menlo' : 'monospace'
