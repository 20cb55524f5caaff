import { files } from '@/platform/files'

export type Capture =
  | { kind: 'photo'; path: string; width?: number; height?: number }
  | { kind: 'video'; path: string; width?: number; height?: number; duration: number }

/** A plain path gets its scheme; an address stays as it is. */
const toFileUri = (path: string) => (/^[a-z]+:/i.test(path) ? path : `file://${path}`)

/** What the app event "inAppCameraMedia" carries. */
export async function describeCapture(capture: Capture) {
  const { kind, path, width = 0, height = 0 } = capture
  const uri = toFileUri(path)
  const isVideo = kind === 'video'
  return {
    kind,
    uri,
    width,
    height,
    ...(isVideo && { duration: capture.duration }),
    size: await files.sizeOf(uri).catch(() => 0),
    mime: isVideo ? 'video/mp4' : 'image/jpeg',
    filename: `${kind}_${Date.now()}.${isVideo ? 'mp4' : 'jpg'}`,
  }
}
