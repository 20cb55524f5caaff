import { useFocusEffect } from '@react-navigation/native'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { stopOtherAudio } from '@/foundation/helpers/stopOtherAudio'
import { useCover } from '@/foundation/hooks/useCover'
import type { Recording } from '@/platform/sound-recorder'
import { composerStyles, reach } from '../composerStyles'
import { BAR_COUNT, MAX_HEIGHT } from './barMotion'
import { createVoiceRecorder } from './createVoiceRecorder'
import { WaveformBar } from './WaveformBar'

type Props = {
  onTranscribe: (recording: Recording) => void
  /** The composer, which is hidden during a recording. */
  children: (recorder: { onPressMic: () => void }) => ReactNode
}

const bars = Array.from({ length: BAR_COUNT }, (_, index) => index)

const RecordingWaveform = () => (
  <View testID="waveform" aria-hidden style={styles.wave}>
    {bars.map((index) => (
      <WaveformBar key={index} index={index} />
    ))}
  </View>
)

/** Records a spoken question. */
export function AgentVoiceRecorder({ onTranscribe, children }: Props) {
  const { primary } = useTheme()
  const [isRecording, setIsRecording] = useState(false)
  // The send button appears in the place of the tick, so a double tap must not press both.
  useCover(isRecording)
  const handOn = useRef(onTranscribe)
  handOn.current = onTranscribe
  const [recorder] = useState(() =>
    createVoiceRecorder({
      onChange: setIsRecording,
      onRecorded: (recording) => handOn.current(recording),
    }),
  )
  // Starting a recording stops all players. Starting a player confirms the recording.
  useEffect(() => (isRecording ? stopOtherAudio(recorder.confirm) : undefined), [isRecording, recorder])
  // A covered screen stays mounted, so the recording ends when the screen loses focus.
  useFocusEffect(recorder.open)

  if (!isRecording) return <View>{children({ onPressMic: recorder.start })}</View>
  return (
    <View testID="recording" style={styles.bar}>
      <BaseText textColor={Colors.grey_05} multilangKey="copilot.listening" />
      <View style={styles.row}>
        <Touchable
          testID="cancel-recording"
          hitSlop={reach}
          accessibilityLabel={translate('general.cancel')}
          style={composerStyles.round}
          onPress={recorder.cancel}
        >
          <CloseIcon width={14} height={14} color={Colors.text} />
        </Touchable>
        <RecordingWaveform />
        <Touchable
          testID="confirm-recording"
          hitSlop={reach}
          accessibilityLabel={translate('general.confirm')}
          style={[composerStyles.round, { backgroundColor: primary }]}
          onPress={recorder.confirm}
        >
          <CheckIcon width={14} height={14} color={Colors.white_01} />
        </Touchable>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { gap: Spacing.XS, padding: Spacing.XS },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  wave: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: MAX_HEIGHT,
  },
})
