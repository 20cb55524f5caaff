import { computed, untracked } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback, useDeferredValue, useMemo } from 'react'
import { View } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { FlatList, type FlatListProps } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { StyleSheet } from '@/design-system/theme/styles'
import { SEPARATOR_SIZE } from '@/foundation/constants/AppConstants'
import { useStores } from '@/foundation/state/useStores'
import { keyboard } from '@/platform/keyboard'
import { AgentChatBoxItem, type AgentChatBoxItemProps } from '../answer/AgentChatBoxItem'
import { StreamFollowContext } from '../answer/StreamFollowContext'
import type { AiChatbotMessage } from '../model/AiChatbotModel'
import { ScrollToEndButton } from './following/ScrollToEndButton'
import { useMessageScrolling } from './following/useMessageScrolling'
import { HistorySkeleton } from './HistorySkeleton'
import { AgentListHeader } from './header/AgentListHeader'
import { AgentUserChatBoxItem } from './messages/AgentUserChatBoxItem'

type Props = {
  isKeyboardShown: boolean
  /** The picker for agent mentions is open below the list. */
  isMentioning: boolean
  onFillInput: (text: string) => void
  sendQuestion: (text: string) => void
}

// Caches the keys: the list reads all of them on each change, and reading the state tree is slow.
const keys = new WeakMap<AiChatbotMessage, string>()
const keyOf = (message: AiChatbotMessage) => {
  const known = keys.get(message)
  if (known !== undefined) return known
  keys.set(message, message.rowKey)
  return message.rowKey
}
/** Separate types, because the heights of questions and answers differ much. */
const typeOf = ({ type }: AiChatbotMessage) => type

// Keeps the last row mounted out of view, because the row holds the progress of revealing the answer.
const ALWAYS = { bottom: 1 }

const Gap = () => <View style={styles.gap} />

/** The distance beyond the screen in which rows are rendered, in points. */
const AHEAD = 300

/** Renders the rows beyond the screen in a second pass, so that a conversation appears sooner. */
const Rows = (props: FlatListProps<AiChatbotMessage>) => (
  <FlatList {...props} drawDistance={useDeferredValue(AHEAD, 0)} />
)

/** Each row checks whether it is the last one, so that a new message does not re-render all rows. */
const AnswerRow = observer(function AnswerRow(props: Omit<AgentChatBoxItemProps, 'isLastConversationUser'>) {
  const { aiChatbotStore: store } = useStores()
  // Deferred, so that the new question appears before the previous answer hides its suggestions.
  const isLast = useDeferredValue(computed(() => store.lastMessage === props.data).get())
  return <AgentChatBoxItem {...props} isLastConversationUser={isLast} />
})

/** The conversation, oldest message first. */
export const MessageList = observer(function MessageList(props: Props) {
  const { isKeyboardShown, onFillInput, sendQuestion } = props
  const { aiChatbotStore: store } = useStores()
  const scrolling = useMessageScrolling(isKeyboardShown)
  const { agentConversationId: conversationId } = store
  const isOpening = Boolean(conversationId) && !store.messageList.length && store.isLoadingAiChatBot
  const { missing } = store

  const askSuggestion = useCallback(
    (text: string) => {
      keyboard.dismiss()
      sendQuestion(text)
    },
    [sendQuestion],
  )
  const renderItem = useCallback(
    ({ item }: RowInfo<AiChatbotMessage>) => {
      if (item.type === 'sender') return <AgentUserChatBoxItem data={item} />
      return (
        <AnswerRow
          data={item}
          onPressSubmitHelpUsImprove={store.submitFeedback}
          onPressSuggestion={askSuggestion}
        />
      )
    },
    [store, askSuggestion],
  )
  const header = useMemo(
    () => (
      <>
        <View ref={scrolling.contentTopMarkerRef} collapsable={false} style={styles.marker} />
        <AgentListHeader onFillInput={onFillInput} />
      </>
    ),
    [scrolling.contentTopMarkerRef, onFillInput],
  )

  return (
    <View style={styles.area}>
      <StreamFollowContext value={scrolling.stream}>
        {isOpening ? (
          <HistorySkeleton />
        ) : missing ? (
          <CouldNotLoad onRetry={missing.refresh} />
        ) : (
          <Rows
            {...scrolling.listProps}
            key={store.selectedAgent?.id ?? 'none'}
            // While an answer is running, the list follows its revealed part. Scrolling to the end would run
            // ahead.
            initialScrollAtEnd={
              Boolean(conversationId) &&
              conversationId === store.pagedConversationId &&
              untracked(() => store.lastItemStatus !== 'generating')
            }
            testID="messages"
            data={store.messageList}
            keyExtractor={keyOf}
            renderItem={renderItem}
            getItemType={typeOf}
            // Rows have state of their own, such as the progress of the reveal, players and expanded blocks.
            recycleItems={false}
            alwaysRender={ALWAYS}
            estimatedItemSize={250}
            ListHeaderComponent={header}
            ListFooterComponent={null}
            showEmptyListMessage={false}
            ItemSeparatorComponent={Gap}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            scrollEventThrottle={200}
            maintainVisibleContentPosition={{ data: scrolling.keepVisiblePosition, size: true }}
            onScroll={scrolling.onScroll}
          />
        )}
      </StreamFollowContext>
      <ScrollToEndButton
        isShown={scrolling.isAwayFromEnd && !props.isMentioning}
        onPress={scrolling.returnToEnd}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  area: { flex: 1 },
  gap: { height: SEPARATOR_SIZE.large },
  marker: { height: 0, pointerEvents: 'none' },
})
