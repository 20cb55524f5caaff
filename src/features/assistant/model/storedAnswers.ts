import { detach, flow, hasParent, isAlive, toGenerator } from 'mobx-state-tree'
import isEqual from 'react-fast-compare'
import { isSentSince } from '@/foundation/helpers/isSentSince'
import { sleep } from '@/foundation/helpers/sleep'
import { AiChatBoxHelper } from '../services/AiChatBoxHelper'
import { AiChatbotServices, type AskBody } from '../services/AiChatbotServices'
import type { StoredMessage } from '../services/historyRecords'
import type { AiChatbotMessage } from './AiChatbotModel'
import { type ApprovalRequest, withoutNulls } from './approval'
import type { AssistantStateInstance } from './assistantState'
import { isContinued, LONGEST_ANSWER_MS, recordsOf } from './historyPages'
import { isUnknown, serverOf, whileSignedIn } from './serverOf'

/** The interval for polling an answer. */
const AGAIN_MS = 2000

/** The part of a request that is also in the history, which has null for absent fields. */
const storedPart = ({ actionRequests }: ApprovalRequest) => {
  const actions = actionRequests.map(({ name, args }) => ({ name, args }))
  return JSON.parse(JSON.stringify(actions, (_, value) => value ?? undefined))
}

/** What the app knows of a question that it sends, to find it on the server if the response is lost. */
export interface Sending {
  since: number
  /** The conversations that existed before. */
  listed: ReadonlySet<string>
}

const isShown = (answer: AiChatbotMessage) => isAlive(answer) && hasParent(answer)

/** Finds questions and answers on the server whose stream was interrupted. */
export const storedAnswers = (self: AssistantStateInstance) => {
  const server = serverOf(self)

  /** Loads the stored version of an answer, found by the id of its question. */
  function* findStored(conversationId: string, { questionId }: AiChatbotMessage) {
    const { items } = yield* server(AiChatbotServices.getConversationMessages(conversationId))
    const stored: StoredMessage | undefined = items[items.findIndex(({ id }) => id === questionId) - 1]
    return stored?.sender === 'assistant' ? stored : undefined
  }

  function showStored(answer: AiChatbotMessage, stored: StoredMessage) {
    if (!isShown(answer)) return
    const place = self.aiChatBotList.indexOf(answer)
    const records = recordsOf([stored])
    // The question may have only a temporary id here, so the answer keeps the server's id.
    for (const record of records) record.setGeneratingMessageId(answer.questionId)
    detach(answer)
    self.aiChatBotList.splice(place, 0, ...records)
  }

  /** Polls until the server has stored the complete answer, then replaces the one on screen. */
  const pollStoredAnswer = flow(function* (conversationId: string, answer: AiChatbotMessage) {
    const end = Date.now() + LONGEST_ANSWER_MS
    while (Date.now() < end) {
      yield* toGenerator(whileSignedIn(self, sleep(AGAIN_MS)))
      if (!isShown(answer)) return
      try {
        const stored = yield* findStored(conversationId, answer)
        if (stored && !isContinued(stored)) return showStored(answer, stored)
      } catch (error) {
        if (isUnknown(error)) break
      }
    }
    if (!isShown(answer) || answer.generativeStatus !== 'generating') return
    answer.completeStream()
    answer.markCutOff()
  })

  /**
   * Tells whether the server already has a decision on the request: its response may have been lost, or
   * another device has sent one. The answer on screen then continues as stored on the server.
   */
  function* isDecided(conversationId: string, answer: AiChatbotMessage, request: ApprovalRequest) {
    try {
      const stored = yield* findStored(conversationId, answer)
      // Without groups, the history does not tell whether the request is still pending.
      if (!stored?.metadata?.groups?.length) return false
      const waiting = withoutNulls(AiChatBoxHelper.extractPendingApproval(stored.metadata))
      if (waiting && isEqual(storedPart(waiting), storedPart(request))) return false
      answer.setPendingApproval(null)
      if (isContinued(stored)) void pollStoredAnswer(conversationId, answer)
      else showStored(answer, stored)
      return true
    } catch (error) {
      if (!isUnknown(error)) return false
      answer.completeStream()
      answer.setPendingApproval(null)
      self.loseConversation(conversationId)
      return true
    }
  }

  return {
    pollStoredAnswer,
    isDecided,

    /**
     * Finds a question on the server whose response was lost. Returns undefined if the question did not
     * arrive, or if the search fails.
     */
    *findAsked({ question, conversationId, projectId }: AskBody, { since, listed }: Sending) {
      const lower = self.raise('isAsking')
      const known = new Set(self.aiChatBotList.flatMap(({ id, questionId }) => [id, questionId]))
      try {
        const candidates = conversationId
          ? [{ id: conversationId, name: '' }]
          : (projectId
              ? yield* server(AiChatbotServices.getProjectConversations(projectId))
              : yield* server(AiChatbotServices.getConversations())
            ).items.filter(
              ({ id, createdAt, updatedAt }) =>
                !listed.has(id) && isSentSince(createdAt ?? updatedAt ?? 0, since),
            )
        for (const { id, name } of candidates) {
          const { items } = yield* server(AiChatbotServices.getConversationMessages(id))
          const asked = items.find(
            (item) =>
              item.sender !== 'assistant' &&
              item.message.trim() === question.trim() &&
              !known.has(item.id) &&
              isSentSince(item.createdAt, since),
          )
          if (asked) return { conversation: { id, name }, questionId: asked.id }
        }
      } catch {
      } finally {
        lower()
      }
      return undefined
    },
  }
}
