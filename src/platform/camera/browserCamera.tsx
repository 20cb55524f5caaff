import { useEffect, useImperativeHandle, useRef } from 'react'
import { drawFrame } from '@/platform/drawFrame'
import { closeLens, onLensLost, openLens } from './lens'
import type { Camera as CameraType, CapturedVideo } from './types'

const SIZES = { photo: { width: 1920, height: 1080 }, video: { width: 1280, height: 720 } }
const MP4 = ['video/mp4;codecs=avc1.42E01F,mp4a.40.2', 'video/mp4;codecs=avc1', 'video/mp4']

/** Without access to the microphone the video has no sound. */
const openMicrophone = () =>
  navigator.mediaDevices.getUserMedia({ audio: true }).catch(() => new MediaStream())

export const Camera: CameraType = (props) => {
  const { ref, position, mode, isActive, recordsSound, videoMegabitsPerSecond, onAvailable } = props
  const video = useRef<HTMLVideoElement>(null)
  const recorder = useRef<MediaRecorder>(undefined)
  const isCancelled = useRef(false)
  const report = useRef(onAvailable)
  report.current = onAvailable

  useEffect(() => {
    if (!isActive) return
    let isShown = true
    let stream: MediaStream | undefined
    openLens(position, SIZES[mode]).then(
      (opened) => {
        if (!isShown) return closeLens(opened)
        stream = opened
        onLensLost(opened, () => isShown && report.current(false))
        if (video.current) video.current.srcObject = opened
      },
      () => isShown && report.current(false),
    )
    return () => {
      isShown = false
      closeLens(stream)
    }
  }, [position, mode, isActive])

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const { blob, width, height } = await drawFrame(video.current!)
      return { path: URL.createObjectURL(blob), width, height }
    },
    async record() {
      isCancelled.current = false
      const picture = (video.current?.srcObject as MediaStream | null)?.getVideoTracks() ?? []
      const sound = recordsSound ? await openMicrophone() : new MediaStream()
      try {
        if (isCancelled.current) return undefined
        const { videoWidth: width = 0, videoHeight: height = 0 } = video.current ?? {}
        const running = new MediaRecorder(new MediaStream([...picture, ...sound.getAudioTracks()]), {
          mimeType: MP4.find((type) => MediaRecorder.isTypeSupported(type)),
          videoBitsPerSecond: videoMegabitsPerSecond * 1_000_000,
        })
        recorder.current = running
        const chunks: Blob[] = []
        const start = Date.now()
        return await new Promise<CapturedVideo | undefined>((resolve, reject) => {
          running.ondataavailable = ({ data }) => chunks.push(data)
          running.onerror = () => reject(new Error('The recording broke off'))
          running.onstop = () => {
            const path = () => URL.createObjectURL(new Blob(chunks, { type: 'video/mp4' }))
            resolve(
              isCancelled.current
                ? undefined
                : { path: path(), width, height, duration: (Date.now() - start) / 1000 },
            )
          }
          running.start()
        })
      } finally {
        closeLens(sound)
      }
    },
    stopRecording: () => recorder.current?.state === 'recording' && recorder.current.stop(),
    cancelRecording() {
      isCancelled.current = true
      if (recorder.current?.state === 'recording') recorder.current.stop()
    },
  }))

  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      aria-hidden
      onLoadedData={() => onAvailable(true)}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        // Mirrors only the preview, not the captured picture.
        transform: position === 'front' ? 'scaleX(-1)' : 'none',
      }}
    />
  )
}
