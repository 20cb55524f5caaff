import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { Platform } from 'react-native'
import {
  Camera,
  type Frame,
  HybridFrameConverter,
  useCameraDevice,
  useFrameOutput,
} from 'react-native-vision-camera'
import { createFaceDetector } from 'react-native-vision-camera-face-detector'
import { createSynchronizable, scheduleOnRN } from 'react-native-worklets'
import { crashReporter } from '@/platform/crash'
import { files } from '@/platform/files'
import { keepScreenOn } from '@/platform/keepScreenOn'
import { mainFace } from './mainFace'
import type { FaceBox, FaceCamera as FaceCameraType } from './types'

const RESOLUTION = { width: 480, height: 640 }
const REST_MS = 1000
const DEVICES_KNOWN_MS = 3000
const DARKER = -0.2
const isIos = Platform.OS === 'ios'

/** Encodes the frame as a PNG in memory. */
function encode(frame: Frame) {
  'worklet'
  const image = HybridFrameConverter.convertFrameToImage(frame)
  const { buffer } = image.toEncodedImageData('png', 100)
  image.dispose()
  return buffer
}

export const FaceCamera: FaceCameraType = (props) => {
  const { isActive, watch, width, height } = props
  const device = useCameraDevice('front')
  useEffect(() => (isActive ? keepScreenOn() : undefined), [isActive])
  const detector = useMemo(() => createFaceDetector({ performanceMode: 'fast', minFaceSize: 0.3 }), [])
  // The camera's thread can read these without waiting for another thread, unlike a shared value.
  const [wanted] = useState(() => createSynchronizable(watch))
  const [next] = useState(() => createSynchronizable(0))
  const latest = useRef(props)
  latest.current = props
  const isShown = useRef(true)

  useEffect(() => {
    wanted.setBlocking(watch)
  }, [wanted, watch])
  useEffect(() => {
    isShown.current = true
    return () => {
      isShown.current = false
    }
  }, [])

  /** False if the screen has closed meanwhile, or does not want a face any more. */
  const isAwaited = useCallback(() => isShown.current && latest.current.watch !== 'rest', [])
  const tellFace = useCallback(
    async (face: FaceBox, picture?: ArrayBuffer) => {
      if (!isAwaited()) return
      if (!picture) return latest.current.onFace(face)
      const path = `${files.temporaryFolder}face-${Date.now()}.png`
      try {
        await files.write(path, new Uint8Array(picture))
        if (isAwaited()) await latest.current.onFace({ ...face, uri: `file://${path}` })
      } finally {
        await files.remove(path)
      }
    },
    [isAwaited],
  )
  const tellFailure = useCallback(
    (code: number) => {
      if (isAwaited()) latest.current.onFailure(code)
    },
    [isAwaited],
  )

  const look = useCallback(
    (frame: Frame) => {
      'worklet'
      const now = Date.now()
      if (wanted.getBlocking() === 'rest' || now < next.getBlocking()) return frame.dispose()
      next.setBlocking(now + REST_MS)
      try {
        const found = detector.detectFaces(frame).map(({ bounds }) => bounds)
        const face = mainFace(found)
        if (typeof face === 'number') scheduleOnRN(tellFailure, face)
        else if (face) {
          const scale = width / frame.width
          const x = frame.isMirrored ? face.x : frame.width - face.x - face.width
          const box = {
            x: x * scale,
            y: face.y * scale,
            width: face.width * scale,
            height: face.height * scale,
          }
          scheduleOnRN(tellFace, box, wanted.getBlocking() === 'capture' ? encode(frame) : undefined)
        }
      } finally {
        frame.dispose()
      }
    },
    [detector, next, wanted, width, tellFace, tellFailure],
  )
  const output = useFrameOutput({
    targetResolution: RESOLUTION,
    pixelFormat: isIos ? 'rgb' : 'yuv',
    // Rotates the frames upright, like the preview.
    enablePhysicalBufferRotation: true,
    onFrame: look,
    onFrameDropped: ignore,
  })
  const outputs = useMemo(() => [output], [output])

  // The system lists its cameras only a moment after the start, so wait before reporting that there is none.
  const isMissing = isActive && !device
  useEffect(() => {
    if (!isMissing) return
    const waiting = setTimeout(() => latest.current.onLost(), DEVICES_KNOWN_MS)
    return () => clearTimeout(waiting)
  }, [isMissing])
  if (!device) return null
  return (
    <Camera
      device={device}
      isActive={isActive}
      outputs={outputs}
      resizeMode="contain"
      // The app stays in portrait, however the phone is held.
      orientationSource="interface"
      exposure={isIos ? DARKER : undefined}
      onError={(error) => {
        crashReporter.recordError(error)
        latest.current.onLost()
      }}
      style={{ width, height }}
    />
  )
}

/** Frames that arrive while another one is processed are not needed. */
const ignore = () => {}
