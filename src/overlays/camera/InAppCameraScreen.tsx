import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { FocusAwareStatusBar } from '@/foundation/hooks/FocusAwareStatusBar'
import { useAppStateReactive } from '@/foundation/hooks/useAppStateReactive'
import { goBack, screenStaysInFront } from '@/foundation/navigation/navigationService'
import { stepBack } from '@/foundation/navigation/stepBack'
import { isAllowed } from '@/foundation/permissions/permissions'
import { Camera, type CameraHandle, type CameraPosition } from '@/platform/camera'
import { type PermissionStatus, systemPermissions } from '@/platform/permissions'
import { showSnackBar } from '../hosts/calls'
import { CameraFailure } from './CameraFailure'
import { CaptureControls, type Mode } from './CaptureControls'
import { CapturePreview } from './CapturePreview'
import { type Capture, describeCapture } from './captureRecord'
import { handleUseMicrophonePermission } from './devicePermissions'
import { photoAnswer } from './takePhoto'
import { useRecording } from './useRecording'

const VIDEO_MEGABITS = 4

type Props = { route: { params?: { onlyPhoto?: boolean } } }

/** Takes a photo or video and returns it to `takePhoto`, or emits it as the app event "inAppCameraMedia". */
export default function InAppCameraScreen({ route }: Props) {
  const onlyPhoto = Boolean(route.params?.onlyPhoto)
  const isFocused = useIsFocused()
  const camera = useRef<CameraHandle>(null)
  const [mode, setMode] = useState<Mode>('photo')
  const [position, setPosition] = useState<CameraPosition>('back')
  /** Undefined until the camera has reported whether it is available. */
  const [hasCamera, setHasCamera] = useState<boolean>()
  const [attempt, setAttempt] = useState(0)
  const [isTakingPhoto, setIsTakingPhoto] = useState(false)
  const [hasMicrophone, setHasMicrophone] = useState(false)
  const [capture, setCapture] = useState<Capture>()
  const isUsed = useRef(false)
  const recording = useRecording(camera, setCapture)
  useEffect(() => () => photoAnswer.give(), [])
  // The user may have just allowed the microphone in the system settings.
  useAppStateReactive(() => {
    if (mode !== 'video') return
    const read = (status: PermissionStatus) => isAllowed(status) && setHasMicrophone(true)
    systemPermissions.check('microphone').then(read, () => {})
  }, [mode])

  const tryAgain = () => {
    setHasCamera(undefined)
    setAttempt(attempt + 1)
  }
  const changeMode = async (next: Mode) => {
    if (next === mode || recording.isRecording) return
    // Without microphone access the video is recorded without sound.
    if (next === 'video' && !hasMicrophone) setHasMicrophone(await handleUseMicrophonePermission())
    setMode(next)
  }
  const takePhoto = async () => {
    setIsTakingPhoto(true)
    try {
      const photo = await camera.current?.takePhoto()
      if (photo) setCapture({ kind: 'photo', ...photo })
    } catch {
      // The camera stays open, so the user can try again.
      showSnackBar({ txMessage: 'general.anErrorHasOccured' })
    } finally {
      setIsTakingPhoto(false)
    }
  }
  const close = () => {
    recording.cancel()
    stepBack()
  }
  const use = async (used: Capture) => {
    if (isUsed.current) return
    isUsed.current = true
    const isStillHere = screenStaysInFront()
    const media = await describeCapture(used)
    if (!isStillHere()) return
    if (onlyPhoto) photoAnswer.give(media)
    else MyEventEmitter.emit('inAppCameraMedia', media)
    goBack()
  }

  return (
    <View style={styles.root} testID="in-app-camera">
      <FocusAwareStatusBar barStyle="light-content" />
      {capture ? (
        <CapturePreview
          capture={capture}
          onClose={close}
          onRetake={() => setCapture(undefined)}
          onUse={() => use(capture)}
        />
      ) : (
        <>
          <Camera
            key={attempt}
            ref={camera}
            position={position}
            mode={mode}
            isActive={isFocused}
            recordsSound={mode === 'video' && hasMicrophone}
            videoMegabitsPerSecond={VIDEO_MEGABITS}
            onAvailable={setHasCamera}
          />
          {hasCamera === false ? <CameraFailure onRetry={tryAgain} /> : null}
          <CaptureControls
            mode={mode}
            hasModes={!onlyPhoto}
            isRecording={recording.isRecording}
            isTakingPhoto={isTakingPhoto}
            hasCamera={Boolean(hasCamera)}
            elapsed={recording.elapsed}
            onClose={close}
            onChangeMode={changeMode}
            onShutter={
              mode === 'photo' ? takePhoto : recording.isRecording ? recording.stop : recording.start
            }
            onFlip={() => setPosition(position === 'back' ? 'front' : 'back')}
          />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: Colors.black_01 } })
