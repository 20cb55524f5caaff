import { View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { FAINT_WHITE } from './cameraStyles'
import type { Capture } from './captureRecord'
import { SignButton } from './SignButton'
import { VideoPreview } from './VideoPreview'

type Props = { capture: Capture; onClose: () => void; onRetake: () => void; onUse: () => void }

const labels = {
  photo: { retake: 'general.inAppCamera.retake', use: 'general.inAppCamera.usePhoto' },
  video: { retake: 'general.inAppCamera.retakeVideo', use: 'general.inAppCamera.useVideo' },
} as const

/** A look at what was taken, before it is used. */
export function CapturePreview({ capture, onClose, onRetake, onUse }: Props) {
  const { top, bottom } = useSafeAreaInsets()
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
      <View style={[styles.actions, { paddingBottom: bottom + 16 }]}>
        <Action testID="camera-retake" label={retake} style={styles.retake} onPress={onRetake} />
        <Action testID="camera-use" label={use} style={styles.use} onPress={onUse} />
      </View>
    </View>
  )
}

type ActionProps = { label: TextKey; style: ViewStyle; testID: string; onPress: () => void }

const Action = ({ label, style, ...rest }: ActionProps) => (
  <Touchable {...rest} style={[styles.action, style]}>
    <BaseText fontStyle="semi-bold" textColor={Colors.white_01} multilangKey={label} style={styles.label} />
  </Touchable>
)

const styles = StyleSheet.create((theme) => ({
  root: { flex: 1 },
  top: { flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 8 },
  photo: { flex: 1 },
  actions: { flexDirection: 'row', gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  action: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 120,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 24,
  },
  retake: { backgroundColor: FAINT_WHITE },
  use: { backgroundColor: theme.primary },
  label: { fontSize: 16, lineHeight: 24, textAlign: 'center' },
}))
