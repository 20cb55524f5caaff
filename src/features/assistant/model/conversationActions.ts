import { flow, toGenerator } from 'mobx-state-tree'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { SnackBarOptions } from '@/overlays/hosts/types'
import { AiChatbotServices } from '../services/AiChatbotServices'
import type { StoredMessage } from '../services/historyRecords'
import type { AiChatbotMessage } from './AiChatbotModel'
import { askAnew } from './asking'
import { type AssistantStateInstance, CONVERSATIONS_PAGE_SIZE, type RunningStream } from './assistantState'
import { findUnfinished } from './findUnfinished'
import {
  awaitedAnswer,
  isBeingAnswered,
  isContinued,
  isYoung,
  olderThanShown,
  recordsOf,
} from './historyPages'
import { changed, without } from './pagedRecords'
import type { ConversationSummary } from './records'
import { isUnknown, server } from './server'
import { storedAnswers } from './storedAnswers'

const failed = (message: string) => showSnackBar({ message, icon: 'CloseFilledIcon', iconColor: '#FF4D4F' })
const done = (message: string, icon?: string) =>
  showSnackBar({ message, ...(icon && { icon, iconColor: '#FFFFFF' }) } satisfies SnackBarOptions)

/**
 * The actions for the conversation on screen and the lists of past ones. A failed request leaves all data
 * unchanged, unless the server no longer has the conversation.
 */
export const conversationActions = (self: AssistantStateInstance) => {
  const { pollStoredAnswer } = storedAnswers(self)
  const isCurrent = (conversationId: string) => self.agentConversationId === conversationId
  /** Also true during the first answer of a new chat, if it has reported this conversation. */
  function* isOnScreen(conversationId: string) {
    const first = yield* toGenerator(Promise.race([self.firstConversation, undefined]))
    return isCurrent(conversationId) || first === conversationId
  }

  const nameOf = (list: ConversationSummary[], id: string) => list.find((each) => each.id === id)?.name
  const rename = (conversationId: string, ofHistory?: string, ofPinned = ofHistory) => {
    if (ofHistory !== undefined) {
      self.conversations = changed(self.conversations, conversationId, { name: ofHistory })
    }
    if (ofPinned !== undefined) {
      self.pinnedConversations = changed(self.pinnedConversations, conversationId, { name: ofPinned })
    }
  }

  /**
   * For an answer without a stream in this app, because the page was reloaded or another device has asked.
   * Shows the answer as running and polls for it.
   */
  const awaitAnswerTo = (conversationId: string, question: StoredMessage) => {
    const answer = awaitedAnswer(question)
    self.aiChatBotList.push(answer)
    void pollStoredAnswer(conversationId, answer)
  }

  const loadConversationMessages = async (conversationId: string) => {
    let before: AiChatbotMessage[] = []
    let streams: RunningStream[] = []
    const find = async () => {
      before = self.aiChatBotList.slice()
      streams = [...self.runningStreams]
      try {
        return await AiChatbotServices.getConversationMessages(conversationId)
      } catch (error) {
        if (isUnknown(error) && isCurrent(conversationId)) self.loseConversation(conversationId)
        throw error
      }
    }
    await self.ask(self.loads.conversation, find, ({ items, pagination, conversation }) => {
      if (!isCurrent(conversationId)) return
      // Keeps questions asked while the history was loading, with their running answers.
      for (const message of before) self.aiChatBotList.remove(message)
      const isQuiet = !self.aiChatBotList.length
      // Shows an answer again that is still running since the user left the chat.
      const left = findUnfinished(items, streams, self.runningStreams)
      const older = recordsOf(olderThanShown(self.aiChatBotList, items.slice(left?.place)))
      self.aiChatBotList.unshift(...older, ...(left ? [left.answer] : []))
      if (isQuiet && !left && items[0] && isBeingAnswered(items[0])) {
        awaitAnswerTo(conversationId, items[0])
      }
      const [answer, question] = items
      if (isQuiet && !left && self.lastMessage && question && isContinued(answer) && isYoung(answer)) {
        self.lastMessage.setGeneratingMessageId(question.id)
        void pollStoredAnswer(conversationId, self.lastMessage)
      }
      if (left && self.lastItemStatus === 'generating') self.streamAbort ??= left.abort
      self.agentConversationProjectId = conversation?.projectId ?? undefined
      self.conversationSourceConfigs = (conversation?.agent?.sourceConfigs ?? []).filter(Boolean)
      self.conversationMessagesPagination = pagination
      self.conversationMessagesPage = 1
      self.pagedConversationId = conversationId
      self.conversationMessagesLoadedCount += 1
    })
  }

  const loadConversationAttachmentCount = flow(function* (conversationId: string) {
    try {
      const { pagination } = yield* server(AiChatbotServices.getConversationAttachments(conversationId, 1, 1))
      if (isCurrent(conversationId)) self.sentConversationAttachmentCount = pagination.total
    } catch {}
  })

  const selectConversation = (conversationId: string) => {
    self.emptyChat()
    self.agentConversationId = conversationId
    void loadConversationMessages(conversationId)
    void loadConversationAttachmentCount(conversationId)
  }

  return {
    loadConversationMessages,
    loadConversationAttachmentCount,

    /** Starts a new chat. */
    clearAgentChat() {
      self.emptyChat()
      self.agentSourceConfigs = []
      self.pendingAttachments = []
      self.projectConversationCreation = undefined
      self.conversationInitPromise = undefined
    },

    selectConversation,

    /** Selects a new conversation as soon as its first answer reports the id. */
    selectFirstConversation(conversation: Promise<string | undefined>) {
      self.firstConversation = conversation
      void conversation.then((id) => {
        if (id && self.firstConversation === conversation) self.write(() => selectConversation(id))
      })
    },

    loadMoreConversationMessages: flow(function* () {
      const conversationId = self.agentConversationId
      if (!conversationId || conversationId !== self.pagedConversationId) return
      if (!self.conversationMessagesPagination?.hasNextPage || self.isLoadingMoreConversationMessages) return
      const lower = self.raise('isLoadingMoreConversationMessages')
      const page = self.conversationMessagesPage + 1
      try {
        const { items, pagination } = yield* server(
          AiChatbotServices.getConversationMessages(conversationId, page),
        )
        const records = recordsOf(items)
        // Creating and rendering the records in one frame would make scrolling stutter.
        yield* toGenerator(new Promise((resolve) => setTimeout(resolve)))
        if (!isCurrent(conversationId)) return
        self.aiChatBotList.unshift(...olderThanShown(self.aiChatBotList, records))
        self.conversationMessagesPagination = pagination
        self.conversationMessagesPage = page
      } catch {
      } finally {
        lower()
      }
    }),

    loadConversations: (page = 1) =>
      self.askPage(
        'conversations',
        page,
        () => AiChatbotServices.getConversations(page, CONVERSATIONS_PAGE_SIZE),
        (items) => {
          // Some conversations may have been deleted while the page was loading.
          for (const { id } of items) if (self.deletedConversationIds.has(id)) self.forgetConversation(id)
        },
      ),

    async loadPinnedConversations() {
      if (self.isLoadingPinnedConversations) return
      const find = () => AiChatbotServices.getPinnedConversations()
      await self.ask(self.loads.pinnedConversations, find, ({ items }) => {
        self.pinnedConversations = items
          .filter(({ id }) => !self.deletedConversationIds.has(id))
          .map(({ id, name, updatedAt }) => ({ id, name, createdAt: updatedAt }))
      })
    },

    pinConversation: flow(function* (conversationId: string) {
      try {
        yield* server(AiChatbotServices.pinConversation(conversationId))
        const entry = self.conversations.find(({ id }) => id === conversationId)
        if (entry && !self.pinnedConversations.some(({ id }) => id === conversationId)) {
          self.pinnedConversations = [entry, ...self.pinnedConversations]
        }
        askAnew(self.loads.pinnedConversations)
        done('Conversation pinned', 'PinFillIcon')
      } catch {
        failed('Failed to pin conversation')
      }
    }),

    unpinConversation: flow(function* (conversationId: string) {
      try {
        yield* server(AiChatbotServices.unpinConversation(conversationId))
        self.pinnedConversations = without(self.pinnedConversations, conversationId)
        askAnew(self.loads.pinnedConversations)
        done('Conversation unpinned', 'UnpinIcon')
      } catch {
        failed('Failed to unpin conversation')
      }
    }),

    /** Shows the new name at once. */
    renameConversation: flow(function* (conversationId: string, name: string) {
      const former = nameOf(self.conversations, conversationId)
      const formerPinned = nameOf(self.pinnedConversations, conversationId)
      rename(conversationId, name)
      try {
        yield* server(AiChatbotServices.renameConversation(conversationId, name))
        askAnew(self.loads.conversations)
        askAnew(self.loads.pinnedConversations)
        done('Conversation renamed')
      } catch {
        const current =
          nameOf(self.conversations, conversationId) ?? nameOf(self.pinnedConversations, conversationId)
        // Do not overwrite a newer name.
        if (current === name) rename(conversationId, former, formerPinned)
        failed('Failed to rename conversation')
      }
    }),

    deleteConversation: flow(function* (conversationId: string) {
      try {
        yield* server(AiChatbotServices.deleteConversation(conversationId))
        self.deletedConversationIds.add(conversationId)
        const isShown = yield* isOnScreen(conversationId)
        self.forgetConversation(conversationId)
        if (isShown) self.emptyChat()
        done('Conversation deleted')
      } catch {
        failed('Failed to delete conversation')
      }
    }),

    addConversationToProject: flow(function* (projectId: string, conversationId: string) {
      try {
        yield* server(AiChatbotServices.addConversationToProject(projectId, conversationId))
        if (yield* isOnScreen(conversationId)) self.agentConversationProjectId = projectId
        done('Conversation added to project')
      } catch {
        failed('Failed to add conversation to project')
      }
    }),
  }
}
