import { type RefObject, useEffect, useRef, useState } from 'react'
import type { CameraHandle } from '@/platform/camera'
import { showSnackBar } from '../hosts/calls'
import type { Capture } from './captureRecord'

/** The longest recording, in seconds. */
export const MAX_SECONDS = 180
const TICK_MS = 250

const ignoringFailure = (work: () => void) => {
  try {
    work()
  } catch {
    // the camera has already stopped
  }
}

/** Records one video at a time. Stops at the time limit, and discards the recording on unmount. */
export function useRecording(camera: RefObject<CameraHandle | null>, onFinished: (capture: Capture) => void) {
  const [isRecording, setIsRecording] = useState(false)
  const [elapsed, setElapsed] = useState(0)
  const handle = useRef<CameraHandle>(null)

  const stop = () => ignoringFailure(() => handle.current?.stopRecording())
  const isCancelled = useRef(false)
  const cancel = () => {
    isCancelled.current = true
    ignoringFailure(() => handle.current?.cancelRecording())
  }

  const start = async () => {
    if (handle.current || !camera.current) return
    handle.current = camera.current
    isCancelled.current = false
    setIsRecording(true)
    try {
      const video = await handle.current.record()
      if (video) onFinished({ kind: 'video', ...video })
    } catch {
      // A failed recording has no preview, so show an error, unless the user has cancelled it.
      if (!isCancelled.current) showSnackBar({ txMessage: 'general.anErrorHasOccured' })
    } finally {
      handle.current = null
      setIsRecording(false)
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: `stop` only reads a ref
  useEffect(() => {
    if (!isRecording) return
    setElapsed(0)
    const startedAt = performance.now()
    const timer = setInterval(() => {
      const seconds = (performance.now() - startedAt) / 1000
      setElapsed(Math.min(seconds, MAX_SECONDS))
      if (seconds >= MAX_SECONDS) stop()
    }, TICK_MS)
    return () => clearInterval(timer)
  }, [isRecording])

  // biome-ignore lint/correctness/useExhaustiveDependencies: only on unmount
  useEffect(() => cancel, [])

  return { isRecording, elapsed, start, stop, cancel }
}
