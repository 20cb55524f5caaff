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
  /** Agents are offered at the end of the list. */
  isMentioning: boolean
  onFillInput: (text: string) => void
  sendQuestion: (text: string) => void
}

// The list asks for the key of every row at each change; each is read from the state tree once.
const keys = new WeakMap<AiChatbotMessage, string>()
const keyOf = (message: AiChatbotMessage) => {
  const known = keys.get(message)
  if (known !== undefined) return known
  keys.set(message, message.rowKey)
  return message.rowKey
}
/** Questions and answers differ much in height. */
const typeOf = ({ type }: AiChatbotMessage) => type

// How far an answer is uncovered lives in its row, which therefore stays when it is scrolled out of sight.
const ALWAYS = { bottom: 1 }

const Gap = () => <View style={styles.gap} />

/** How far beyond the screen rows are drawn, in points. */
const AHEAD = 300

/** An opened conversation is on screen sooner when what lies beyond it is drawn afterwards. */
const Rows = (props: FlatListProps<AiChatbotMessage>) => (
  <FlatList {...props} drawDistance={useDeferredValue(AHEAD, 0)} />
)

/** Finds out by itself whether it is the last one: a new message draws no other row anew. */
const AnswerRow = observer(function AnswerRow(props: Omit<AgentChatBoxItemProps, 'isLastConversationUser'>) {
  const { aiChatbotStore: store } = useStores()
  // The question is on screen first; what an earlier answer loses by it may go a moment later.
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
      // A second tap would only stop the answer to the first.
      if (!store.isLoadingGenerative) sendQuestion(text)
    },
    [store, sendQuestion],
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
            // An answer that is still arriving is followed by its uncovered part: the list itself would run ahead of it.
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
            // Rows hold what belongs to one answer alone: its reveal, its players, its open frames.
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
