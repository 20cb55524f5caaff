import { CameraView } from 'expo-camera'
import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { keepScreenOn } from '@/platform/keepScreenOn'
import type { Camera as CameraType } from './types'

/**
 * Android does not report that another app holds the camera, or that the phone's administrator has disabled it.
 * Starting it takes a few seconds on slow phones.
 */
const STARTED_MS = 5000

export const Camera: CameraType = (props) => {
  const { ref, position, mode, isActive, recordsSound, videoMegabitsPerSecond, onAvailable } = props
  const view = useRef<CameraView>(null)
  const isCancelled = useRef(false)
  const [isRecording, setIsRecording] = useState(false)
  useEffect(() => (isRecording ? keepScreenOn() : undefined), [isRecording])

  const [hasStarted, setHasStarted] = useState(false)
  useEffect(() => {
    if (!isActive || hasStarted) return
    const waiting = setTimeout(onAvailable, STARTED_MS, false)
    return () => clearTimeout(waiting)
  }, [isActive, hasStarted, onAvailable])

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const photo = await view.current?.takePictureAsync({ shutterSound: false })
      if (!photo) throw new Error('The camera is not ready')
      return { path: photo.uri, width: photo.width, height: photo.height }
    },
    async record() {
      isCancelled.current = false
      const start = Date.now()
      setIsRecording(true)
      try {
        const video = await view.current?.recordAsync({ codec: 'avc1' })
        if (isCancelled.current) return undefined
        if (!video) throw new Error('Nothing was recorded')
        return { path: video.uri, duration: (Date.now() - start) / 1000 }
      } finally {
        setIsRecording(false)
      }
    },
    stopRecording: () => view.current?.stopRecording(),
    cancelRecording() {
      isCancelled.current = true
      view.current?.stopRecording()
    },
  }))

  return (
    <CameraView
      ref={view}
      style={StyleSheet.absoluteFill}
      facing={position}
      mode={mode === 'photo' ? 'picture' : 'video'}
      active={isActive}
      mute={!recordsSound}
      flash="off"
      // Android's white flash after a photo would cover the app for good if the camera closes meanwhile.
      animateShutter={false}
      // Otherwise an iPhone with locked rotation saves photos taken in landscape sideways.
      responsiveOrientationWhenOrientationLocked
      // By default photos have the full resolution of the camera, which is too large to upload.
      pictureSize="1920x1080"
      videoQuality="720p"
      videoBitrate={videoMegabitsPerSecond * 1_000_000}
      onCameraReady={() => {
        setHasStarted(true)
        onAvailable(true)
      }}
      onMountError={() => onAvailable(false)}
    />
  )
}
