import { ActivityIndicator, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { formatDuration } from '@/foundation/helpers/figures'
import { FAINT_WHITE, shutterRing } from './cameraStyles'
import { SignButton } from './SignButton'
import { MAX_SECONDS } from './useRecording'

export type Mode = 'photo' | 'video'
const MODES: Mode[] = ['photo', 'video']

type Props = {
  mode: Mode
  hasModes: boolean
  isRecording: boolean
  isTakingPhoto: boolean
  hasCamera: boolean
  elapsed: number
  onClose: () => void
  onChangeMode: (mode: Mode) => void
  onShutter: () => void
  onFlip: () => void
}

/** The buttons and the timer over the live picture. */
export function CaptureControls(props: Props) {
  const { mode, hasModes, isRecording, isTakingPhoto, hasCamera, elapsed } = props
  const { top, bottom } = useSafeAreaInsets()
  return (
    <>
      <View style={[styles.top, { top: top + 8 }]}>
        <SignButton
          sign="✕"
          label={translate('general.close')}
          testID="camera-close"
          onPress={props.onClose}
        />
        {mode === 'video' ? (
          <View style={[styles.timer, isRecording && styles.running]}>
            <BaseText fontStyle="semi-bold" textColor={Colors.white_01} style={styles.label}>
              {`${formatDuration(elapsed)} / ${formatDuration(MAX_SECONDS)}`}
            </BaseText>
          </View>
        ) : null}
        <View style={styles.place} />
      </View>

      <View style={[styles.bottom, { paddingBottom: bottom + 24 }]}>
        {hasModes && !isRecording ? (
          <View style={styles.modes}>
            {MODES.map((each) => (
              <Touchable
                key={each}
                hitSlop={8}
                accessibilityRole="tab"
                aria-selected={each === mode}
                testID={`camera-${each}`}
                style={[styles.mode, each === mode && styles.current]}
                onPress={() => props.onChangeMode(each)}
              >
                <BaseText
                  fontStyle="semi-bold"
                  textColor={each === mode ? Colors.white_01 : Colors.white_03}
                  multilangKey={`general.inAppCamera.${each}`}
                  style={styles.label}
                />
              </Touchable>
            ))}
          </View>
        ) : null}
        <View style={styles.shutterRow}>
          <View style={styles.place} />
          <Touchable
            disabled={!hasCamera || isTakingPhoto}
            accessibilityLabel={translate(`general.inAppCamera.${mode}`)}
            testID="camera-shutter"
            style={[styles.shutter, !hasCamera && styles.faded]}
            onPress={props.onShutter}
          >
            {isTakingPhoto ? (
              <ActivityIndicator color={Colors.black_01} />
            ) : (
              <View style={mode === 'photo' ? styles.disc : isRecording ? styles.square : styles.redDisc} />
            )}
          </Touchable>
          {isRecording ? (
            <View style={styles.place} />
          ) : (
            <SignButton
              sign="⟲"
              label={translate('general.spoken.switchCamera')}
              testID="camera-flip"
              onPress={props.onFlip}
            />
          )}
        </View>
      </View>
    </>
  )
}

const disc = { width: 60, height: 60, borderRadius: 30 }

const styles = StyleSheet.create({
  top: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  place: { width: 44, height: 44 },
  timer: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 14, backgroundColor: Colors.white_07 },
  running: { backgroundColor: Colors.red_01 },
  label: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'] },
  bottom: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    gap: 16,
    paddingTop: 16,
    paddingHorizontal: 32,
    backgroundColor: Colors.white_07,
  },
  modes: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  mode: { paddingHorizontal: 14, paddingVertical: 6, borderRadius: 16 },
  current: { backgroundColor: FAINT_WHITE },
  shutterRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  shutter: shutterRing,
  faded: { opacity: 0.5 },
  disc: { ...disc, backgroundColor: Colors.white_01 },
  redDisc: { ...disc, backgroundColor: Colors.red_01 },
  square: { width: 30, height: 30, borderRadius: 6, backgroundColor: Colors.red_01 },
})
