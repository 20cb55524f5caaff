import { files } from '@/platform/files'

export type Capture =
  | { kind: 'photo'; path: string; width?: number; height?: number }
  | { kind: 'video'; path: string; width?: number; height?: number; duration: number }

const TYPES = { jpg: 'image/jpeg', mov: 'video/quicktime', mp4: 'video/mp4' }

/** Adds "file://" to a plain path. A URI that has a scheme stays unchanged. */
const toFileUri = (path: string) => (/^[a-z]+:/i.test(path) ? path : `file://${path}`)

/** The payload of the app event "inAppCameraMedia". */
export async function describeCapture(capture: Capture) {
  const { kind, path, width = 0, height = 0 } = capture
  const uri = toFileUri(path)
  // iOS records .mov files, Android and browsers record .mp4 files.
  const videoEnding = /\.mov$/i.test(path) ? 'mov' : 'mp4'
  const ending = kind === 'video' ? videoEnding : 'jpg'
  return {
    kind,
    uri,
    width,
    height,
    ...(kind === 'video' && { duration: capture.duration }),
    size: await files.sizeOf(uri).catch(() => 0),
    mime: TYPES[ending],
    filename: `${kind}_${Date.now()}.${ending}`,
  }
}
