import { CameraView } from 'expo-camera'
import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { keepScreenOn } from '@/platform/keepScreenOn'
import type { Camera as CameraType } from './types'

export const Camera: CameraType = (props) => {
  const { ref, position, mode, isActive, recordsSound, videoMegabitsPerSecond, onAvailable } = props
  const view = useRef<CameraView>(null)
  const isCancelled = useRef(false)
  const [isRecording, setIsRecording] = useState(false)
  useEffect(() => (isRecording ? keepScreenOn() : undefined), [isRecording])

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
      // Otherwise an iPhone with locked rotation saves photos taken in landscape sideways.
      responsiveOrientationWhenOrientationLocked
      // By default photos have the full resolution of the camera, which is too large to upload.
      pictureSize="1920x1080"
      videoQuality="720p"
      videoBitrate={videoMegabitsPerSecond * 1_000_000}
      onCameraReady={() => onAvailable(true)}
      onMountError={() => onAvailable(false)}
    />
  )
}
