import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import type { Recording } from '@/platform/sound-recorder'
import type { AgentSummary } from '../../model/records'
import { AttachmentTray } from './AttachmentTray'
import type { ComposerDraft } from './ComposerDraft'
import { composerStyles, reach } from './composerStyles'
import type { AttachmentIntake } from './createAttachmentIntake'
import { QuestionField } from './QuestionField'
import { AgentVoiceRecorder } from './recorder/AgentVoiceRecorder'
import { AgentVoiceRecorderMicButton } from './recorder/AgentVoiceRecorderMicButton'
import { useAttachmentIntake } from './useAttachmentIntake'

type Props = { draft: ComposerDraft }

/** The second tap of a double tap must not stop the answer that the first one asked for. */
const DOUBLE_TAP_MS = 300

function AddButton({ intake }: { intake: AttachmentIntake }) {
  const { aiChatbotStore: store } = useStores()
  const selectAgent = (agent: AgentSummary) => {
    if (agent.id !== store.selectedAgent?.id) store.clearAgentChat()
    store.setSelectedAgent(agent)
  }
  const open = () =>
    showBottomSheet('addToChat', {
      props: {
        onSelectAgent: selectAgent,
        onLoadMoreAgents: store.loadMoreAgents,
        onToggleWebSearch: store.toggleWebSearch,
        onSelectCamera: intake.openCamera,
        onSelectPhotos: intake.openPhotos,
        onSelectFile: intake.pickFiles,
      },
    })
  return (
    <Touchable
      testID="add-to-chat"
      hitSlop={reach}
      accessibilityLabel="Add"
      style={composerStyles.round}
      onPress={open}
    >
      <PlusIcon width={18} height={18} color={Colors.text} />
    </Touchable>
  )
}

const MicButton = observer(function MicButton({ onPress }: { onPress: () => void }) {
  const { aiChatbotStore: store } = useStores()
  return <AgentVoiceRecorderMicButton isLoading={store.isTranscribing} onPress={onPress} />
})

const SendButton = observer(function SendButton({ draft }: Props) {
  const { aiChatbotStore: store } = useStores()
  const isAnswering = store.isLoadingGenerative
  const sentAt = useRef(0)
  const press = () => {
    if (!isAnswering) {
      sentAt.current = Date.now()
      draft.sendQuestion(draft.draftText)
    } else if (Date.now() - sentAt.current > DOUBLE_TAP_MS) void store.pauseGeneration()
  }
  return (
    <Button.SendChatAIBoxButton
      testID="send-question"
      isLoading={isAnswering}
      disabled={!isAnswering && !draft.canSend}
      onPress={press}
    />
  )
})

/** Where a question is written, said and sent, and its answer stopped. */
export function ChatComposer({ draft }: Props) {
  const { aiChatbotStore: store } = useStores()
  const intake = useAttachmentIntake()
  const transcribe = async ({ uri, type }: Recording) => {
    const text = await store.transcribeRecording(uri, type)
    if (text?.trim()) draft.addTranscript(text)
    else if (text !== undefined) showSnackBar({ txMessage: 'copilot.voice_recording_empty' })
  }
  return (
    <View style={styles.card}>
      <AgentVoiceRecorder onTranscribe={transcribe}>
        {({ onPressMic }) => (
          <>
            <AttachmentTray />
            <QuestionField draft={draft} />
            <View style={styles.actions}>
              <AddButton intake={intake} />
              <View style={styles.gap} />
              <MicButton onPress={onPressMic} />
              <SendButton draft={draft} />
            </View>
          </>
        )}
      </AgentVoiceRecorder>
    </View>
  )
}

const styles = StyleSheet.create((theme) => ({
  card: {
    padding: Spacing.XS,
    borderWidth: 1,
    borderColor: theme.neutral_5,
    borderRadius: Radius.MS,
    backgroundColor: Colors.white_01,
  },
  actions: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  gap: { flex: 1 },
}))
