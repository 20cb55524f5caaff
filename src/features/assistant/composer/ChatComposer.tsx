import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { isCovered } from '@/foundation/hooks/useCover'
import { useFirstTap } from '@/foundation/hooks/useFirstTap'
import { EARLY_TAP_MS } from '@/foundation/hooks/usePressBeside'
import { useStores } from '@/foundation/state/useStores'
import { showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import type { Recording } from '@/platform/sound-recorder'
import type { AgentSummary } from '../model/records'
import { AttachmentTray } from './AttachmentTray'
import type { ComposerDraft } from './ComposerDraft'
import { composerStyles, reach } from './composerStyles'
import type { AttachmentIntake } from './createAttachmentIntake'
import { pressOnRelease } from './pressOnRelease'
import { QuestionField } from './QuestionField'
import { AgentVoiceRecorder } from './recorder/AgentVoiceRecorder'
import { AgentVoiceRecorderMicButton } from './recorder/AgentVoiceRecorderMicButton'
import { useAttachmentIntake } from './useAttachmentIntake'

type Props = { draft: ComposerDraft }

function AddButton({ intake }: { intake: AttachmentIntake }) {
  const { aiChatbotStore: store } = useStores()
  const selectAgent = (agent: AgentSummary) => {
    if (agent.id === store.selectedAgent?.id) return store.setSelectedAgent(agent)
    const files = store.pendingAttachments
    store.clearAgentChat()
    store.setSelectedAgent(agent)
    // Their conversation was created for the former agent, so the files are uploaded again.
    store.restoreAttachments(files.map((file) => ({ ...file, uploadedId: undefined })))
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
      accessibilityLabel={translate('general.spoken.add')}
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
  const hasStopped = useRef(true)
  const [isEarly, setIsEarly] = useState(false)
  // A tap right after an answer has ended by itself was meant to stop the answer. A layout effect, so that
  // the button never looks ready before it is.
  useLayoutEffect(() => {
    if (isAnswering) {
      hasStopped.current = false
      return
    }
    if (hasStopped.current) return
    setIsEarly(true)
    const end = setTimeout(() => setIsEarly(false), EARLY_TAP_MS)
    return () => {
      clearTimeout(end)
      setIsEarly(false)
    }
  }, [isAnswering])
  // Ignores the second tap of a double tap. It would stop the answer just requested, or send the next
  // question right after stopping an answer.
  const press = useFirstTap(() => {
    if (isAnswering) {
      hasStopped.current = true
      void store.pauseGeneration()
      return
    }
    if (!isEarly) draft.sendQuestion(draft.draftText)
  })
  return (
    <Button.SendChatAIBoxButton
      testID="send-question"
      isLoading={isAnswering}
      disabled={!isAnswering && (isEarly || !draft.canSend)}
      {...pressOnRelease(press)}
    />
  )
})

/** The input area of the chat: types, records and sends a question, or stops the running answer. */
export function ChatComposer({ draft }: Props) {
  const { aiChatbotStore: store } = useStores()
  const navigation = useNavigation()
  const intake = useAttachmentIntake()
  const transcribe = async ({ uri, type }: Recording) => {
    const text = await store.transcribeRecording(uri, type)
    if (text === undefined) return
    if (!text.trim()) return showSnackBar({ txMessage: 'copilot.voice_recording_empty' })
    draft.addTranscript(text)
    // The keyboard must not open over another screen or the assistant's questions.
    if (navigation.isFocused() && !isCovered()) draft.focusSoon()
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

const styles = StyleSheet.create({
  card: {
    padding: Spacing.XS,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.MS,
    backgroundColor: Colors.white_01,
  },
  actions: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  gap: { flex: 1 },
})
