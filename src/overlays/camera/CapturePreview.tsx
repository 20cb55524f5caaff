import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Picture } from '@/design-system/layout/Picture'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import type { Capture } from './captureRecord'
import { PictureActions } from './PictureActions'
import { SignButton } from './SignButton'
import { VideoPreview } from './VideoPreview'

type Props = { capture: Capture; onClose: () => void; onRetake: () => void; onUse: () => void }

const labels = {
  photo: { retake: 'general.inAppCamera.retake', use: 'general.inAppCamera.usePhoto' },
  video: { retake: 'general.inAppCamera.retakeVideo', use: 'general.inAppCamera.useVideo' },
} as const

/** Shows the captured photo or video before the user accepts it. */
export function CapturePreview({ capture, onClose, onRetake, onUse }: Props) {
  const { top } = useSafeAreaInsets()
  const { retake, use } = labels[capture.kind]
  return (
    <View style={styles.root}>
      <View style={[styles.top, { paddingTop: top + 8 }]}>
        <SignButton sign="✕" label={translate('general.close')} testID="camera-close" onPress={onClose} />
      </View>
      {capture.kind === 'photo' ? (
        <Picture
          source={{ uri: capture.path }}
          contentFit="contain"
          style={styles.photo}
          testID="camera-taken"
        />
      ) : (
        <VideoPreview uri={capture.path} duration={capture.duration} />
      )}
      <PictureActions
        drop={{ testID: 'camera-retake', label: retake, onPress: onRetake }}
        use={{ testID: 'camera-use', label: use, onPress: onUse }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  top: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 8 },
  photo: { flex: 1 },
})
