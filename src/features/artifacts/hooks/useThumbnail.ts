import { type RefObject, useEffect, useRef } from 'react'
import type { DocumentFrameHandle } from '@/platform/document-frame'
import { files } from '@/platform/files'
import type { LoadedArtifact } from '../services/loadArtifact'
import { uploadThumbnail } from '../services/uploadThumbnail'

/** Time for a page to finish drawing after it has loaded. */
const SETTLE_MS = 1500

/**
 * Creates a thumbnail for the user's own artifact if it has none. Call the returned function when the
 * document has loaded.
 */
export function useThumbnail(
  artifact: LoadedArtifact | undefined,
  frame: RefObject<DocumentFrameHandle | null>,
) {
  const waiting = useRef<string>(undefined)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => {
    waiting.current = artifact?.thumbnailUrl ? undefined : artifact?.ownedId
    return () => clearTimeout(timer.current)
  }, [artifact])

  const take = async (artifactId: string) => {
    const path = await frame.current?.takePicture(true)
    if (!path) return
    await uploadThumbnail(artifactId, path).finally(() => files.remove(path))
  }
  return () => {
    const artifactId = waiting.current
    waiting.current = undefined
    if (artifactId) timer.current = setTimeout(() => take(artifactId).catch(() => undefined), SETTLE_MS)
  }
}
