import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { MicIcon } from '@/design-system/icons/MicIcon'
import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import { composerStyles, reach } from '../composerStyles'

type Props = { isLoading: boolean; onPress: () => void }

/** Starts a recording. Disabled while the last one is being transcribed. */
export const AgentVoiceRecorderMicButton = ({ isLoading, onPress }: Props) => (
  <Touchable
    testID="record-question"
    hitSlop={reach}
    accessibilityLabel={translate('general.spoken.dictate')}
    aria-busy={isLoading}
    disabled={isLoading}
    style={composerStyles.round}
    onPress={onPress}
  >
    {isLoading ? <LoadingCustom size={16} /> : <MicIcon width={16} height={16} color={Colors.text} />}
  </Touchable>
)
