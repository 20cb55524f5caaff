import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { KeyboardAvoidingView, Platform, View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { getRootState, navigate } from '@/foundation/navigation/navigationService'
import { retryOf } from '@/foundation/state/Load'
import { useStores } from '@/foundation/state/useStores'
import { useBottomCover } from '@/overlays/hosts/bottomCovers'
import { useKeyboardHeight } from '@/overlays/hosts/useKeyboardHeight'
import { device } from '@/platform/device'
import { ChatComposer } from '../composer/ChatComposer'
import { ComposerDraft } from '../composer/ComposerDraft'
import { OfferedAgents } from '../composer/OfferedAgents'
import { ConversationFilesDrawer } from '../history/ConversationFilesDrawer'
import { ConversationHistoryDrawer } from '../history/ConversationHistoryDrawer'
import { RenameDialog } from '../history/RenameDialog'
import { ChatHeader } from './header/ChatHeader'
import type { ChatMenuAction } from './header/ChatMenu'
import { MessageList } from './MessageList'
import { type AiChatbotParams, useChatStart } from './useChatStart'
import { useSpokenAnswer } from './useSpokenAnswer'

type Panel = 'rename' | 'history' | 'files'

const isAndroid = device.platform === 'android'

/** The chat with the assistant's agents. */
export const OrvexAgentScreenInner = observer(function OrvexAgentScreenInner(props: {
  route: { key: string; params?: AiChatbotParams }
}) {
  const { aiChatbotStore: store } = useStores()
  const { bottom } = useCustomInset()
  const [draft] = useState(() => new ComposerDraft(store))
  const [panel, setPanel] = useState<Panel>()
  const cover = useBottomCover()
  const keyboardHeight = useKeyboardHeight()
  const isKeyboardShown = keyboardHeight > 0
  const isStarted = useChatStart(props.route.params, draft)
  useSpokenAnswer()
  // All chat screens receive the event. It is meant for the uppermost one.
  const isMeant = () =>
    getRootState()?.routes.findLast(({ name }) => name === 'aiChatbot')?.key === props.route.key
  useEventEmitter('createArtifactPrompt', (prompt) => isMeant() && draft.fillComposer(prompt))

  const conversationId = store.agentConversationId
  const name = store.currentConversationName
  const close = () => setPanel(undefined)

  const startNewChat = () => {
    draft.forgetMentions()
    store.clearAgentChat()
    // `clearAgentChat` also removes the sources of the agent.
    if (store.selectedAgent) void store.loadAgentBasicInfo(store.selectedAgent.id)
    else void store.loadDefaultAgents()
  }
  const openConversations = () => {
    setPanel('history')
    void store.loadConversations(1)
    void store.loadPinnedConversations()
  }
  const actions: Record<ChatMenuAction, () => void> = {
    newChat: startNewChat,
    rename: () => setPanel('rename'),
    conversations: openConversations,
    projects: () => navigate('projects'),
    artifacts: () => navigate('artifacts'),
  }
  const isUnderDrawer = panel === 'history' || panel === 'files'
  const keyboardSpace = isAndroid ? keyboardHeight : 0

  return (
    <KeyboardAvoidingView
      behavior={isAndroid ? undefined : 'padding'}
      style={[styles.screen, { paddingBottom: keyboardSpace }]}
    >
      {/* On phones, screen readers skip the chat while a drawer covers it. */}
      <View collapsable={false} aria-hidden={Platform.OS !== 'web' && isUnderDrawer} style={styles.rest}>
        <ChatHeader
          title={name || store.activeProjectName}
          onPressFiles={conversationId ? () => setPanel('files') : undefined}
          canRename={Boolean(name)}
          onChoose={(action) => actions[action]()}
        />
        {isStarted ? (
          <MessageList
            isKeyboardShown={isKeyboardShown}
            isMentioning={draft.isMentioning}
            onFillInput={draft.fillComposer}
            sendQuestion={draft.sendQuestion}
          />
        ) : (
          <View style={styles.rest} />
        )}
        <OfferedAgents draft={draft} />
        <View
          onLayout={cover}
          style={[styles.footer, { paddingBottom: isAndroid && isKeyboardShown ? 8 : bottom }]}
        >
          <ChatComposer draft={draft} />
        </View>
      </View>
      {panel === 'rename' && conversationId && name ? (
        <RenameDialog
          name={name}
          onClose={close}
          onSave={(newName) => void store.renameConversation(conversationId, newName)}
        />
      ) : null}
      <ConversationFilesDrawer conversationId={conversationId} visible={panel === 'files'} onClose={close} />
      <ConversationHistoryDrawer
        agentName={store.selectedAgent?.name ?? 'Orvex Agent'}
        conversations={store.conversations}
        pinnedConversations={store.pinnedConversations}
        isLoading={store.isLoadingConversations}
        hasNextPage={store.conversationsPagination?.hasNextPage ?? false}
        onRetry={retryOf(store.loads.conversations, store.loads.pinnedConversations)}
        visible={panel === 'history'}
        onClose={close}
        onSelectConversation={(id) => {
          draft.forgetMentions()
          store.selectConversation(id)
        }}
        onLoadMore={() => void store.loadConversations((store.conversationsPage ?? 1) + 1)}
        onPinConversation={store.pinConversation}
        onUnpinConversation={store.unpinConversation}
        onRenameConversation={store.renameConversation}
        onDeleteConversation={store.deleteConversation}
      />
    </KeyboardAvoidingView>
  )
})

export default OrvexAgentScreenInner

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  rest: { flex: 1 },
  footer: { paddingTop: Spacing.XS, paddingHorizontal: Spacing.M },
})
