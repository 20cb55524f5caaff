import { detach, flow, hasParent, isAlive, toGenerator } from 'mobx-state-tree'
import isEqual from 'react-fast-compare'
import { isSentSince } from '@/foundation/helpers/isSentSince'
import { sleep } from '@/foundation/helpers/sleep'
import { whileSignedIn } from '@/foundation/state/session'
import type { TextKey } from '@/i18n/textKeys'
import { AiChatBoxHelper } from '../services/AiChatBoxHelper'
import { AiChatbotServices, type AskBody } from '../services/AiChatbotServices'
import type { StoredMessage } from '../services/historyRecords'
import type { AiChatbotMessage } from './AiChatbotModel'
import { type ApprovalRequest, withoutNulls } from './approval'
import type { AssistantStateInstance } from './assistantState'
import { isContinued, LONGEST_ANSWER_MS, recordsOf } from './historyPages'
import type { PendingAttachment } from './records'
import { isUnknown, server } from './server'

/** The interval for polling an answer. */
const AGAIN_MS = 2000

/** The part of a request that is also in the history, which has null for absent fields. */
const storedPart = ({ actionRequests }: ApprovalRequest) => {
  const actions = actionRequests.map(({ name, args }) => ({ name, args }))
  return JSON.parse(JSON.stringify(actions, (_, value) => value ?? undefined))
}

const isWaiting = ({ metadata }: StoredMessage) => Boolean(AiChatBoxHelper.extractPendingApproval(metadata))

/** A question on its way to the assistant. */
export interface Question {
  body: AskBody
  /** The answer on screen, empty at first. */
  answer: AiChatbotMessage
  attachments: PendingAttachment[]
  /** Puts the text back into the field. Returns false if the question has to stay in the chat. */
  takeBack?: () => boolean
  /** The time of the first attempt to send it. */
  since: number
  /** The ids of the conversations that existed before that attempt. */
  listed: ReadonlySet<string>
}

/** False after the user has left the chat. */
export const isShown = (answer: AiChatbotMessage) => isAlive(answer) && hasParent(answer)

/** Finds questions and answers on the server whose stream was interrupted. */
export const storedAnswers = (self: AssistantStateInstance) => {
  /** Finds the stored version of an answer by the id of its question, with all newer messages. */
  function* findStored(conversationId: string, { questionId }: AiChatbotMessage) {
    const { items, pagination } = yield* server(AiChatbotServices.getConversationMessages(conversationId))
    const place = items.findIndex(({ id }) => id === questionId)
    // Newest first: the answer comes before its question.
    const later = items.slice(0, Math.max(0, place))
    const nextQuestion = later.findLastIndex(({ sender }) => sender !== 'assistant')
    // The answer to an earlier question may have ended later than this question was asked.
    const answers = later.slice(nextQuestion + 1)
    const stored: StoredMessage | undefined = answers.find(isWaiting) ?? answers.at(-1)
    const isKnown = ({ id }: StoredMessage) =>
      self.aiChatBotList.some((message) => id === message.id || id === message.questionId)
    // The user may have asked so much on another device that the latest messages are all unknown here.
    const isLeftBehind = place < 0 && pagination?.hasNextPage && !items.some(isKnown)
    return {
      stored,
      isLeftBehind,
      newer: isLeftBehind ? items : later.filter((message) => message !== stored),
    }
  }

  function showStored(answer: AiChatbotMessage, stored: StoredMessage) {
    if (!isShown(answer)) return
    const place = self.aiChatBotList.indexOf(answer)
    const records = recordsOf([stored])
    // The question on screen may have only a temporary id, so its answer keeps the question's id on the server.
    for (const record of records) record.setGeneratingMessageId(answer.questionId)
    detach(answer)
    self.aiChatBotList.splice(place, 0, ...records)
  }

  /** Polls until the server has stored the complete answer, then replaces the one on screen. */
  const pollStoredAnswer = flow(function* (conversationId: string, answer: AiChatbotMessage) {
    const end = Date.now() + LONGEST_ANSWER_MS
    while (Date.now() < end) {
      yield* toGenerator(whileSignedIn(sleep(AGAIN_MS)))
      if (!isShown(answer)) return
      try {
        const { stored } = yield* findStored(conversationId, answer)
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
   * Tells whether the request can no longer be decided: the server may have a decision whose response was lost,
   * or one from another device. The answer on screen then continues as stored on the server. If the conversation
   * has already gone on to other questions, `reopen` is called to show them. Returns undefined if the history
   * cannot be loaded. `hasFailed` tells whether the decision has been sent without success.
   */
  function* isDecided(
    conversationId: string,
    answer: AiChatbotMessage,
    request: ApprovalRequest,
    reopen: (txMessage: TextKey) => void,
    hasFailed: boolean,
  ) {
    try {
      const { stored, newer, isLeftBehind } = yield* findStored(conversationId, answer)
      const isSame = ({ metadata }: StoredMessage) => {
        const waiting = withoutNulls(AiChatBoxHelper.extractPendingApproval(metadata))
        return Boolean(waiting && isEqual(storedPart(waiting), storedPart(request)))
      }
      const isPending = stored && isSame(stored)
      // Without groups, the history does not tell whether the request is still pending.
      const isOpen = isPending || !stored?.metadata?.groups?.length
      // Even if this request is still pending, the server would apply the decision to a newer one.
      const isOvertaken =
        newer.some((message) => isWaiting(message) && !isSame(message)) ||
        (isLeftBehind && !newer.some(isSame)) ||
        // The user has asked something else on a device that did not show the request.
        (hasFailed && isPending && newer.some(({ sender }) => sender !== 'assistant'))
      if (isOpen && !isOvertaken) return false
      if (!stored || newer.length) {
        // False if the user has left the chat, or has stopped the answer and asked something else.
        const isLast = self.lastMessage === answer
        if (isLast) reopen(isPending ? 'general.somethingWentWrong' : 'work.alreadyHandled')
        return true
      }
      answer.setPendingApproval(null)
      if (isContinued(stored)) void pollStoredAnswer(conversationId, answer)
      else showStored(answer, stored)
      return true
    } catch (error) {
      if (!isUnknown(error)) return undefined
      // In a deleted conversation, nothing is left to decide.
      answer.completeStream()
      answer.setPendingApproval(null)
      self.loseConversation(conversationId)
      return true
    }
  }

  /** Returns the conversations that can contain the question: its own, or those created since it was sent. */
  function* possibleConversations({ body, since, listed }: Question) {
    const { conversationId, projectId } = body
    if (conversationId) return [{ id: conversationId, name: '' }]
    const { items } = projectId
      ? yield* server(AiChatbotServices.getProjectConversations(projectId))
      : yield* server(AiChatbotServices.getConversations())
    return items.filter(
      ({ id, createdAt, updatedAt }) => !listed.has(id) && isSentSince(createdAt ?? updatedAt ?? 0, since),
    )
  }

  /**
   * Finds a question on the server whose response was lost, and shows its answer as soon as it is stored.
   * Returns the conversation, or undefined if the question did not arrive or the search fails.
   */
  function* findAsked(question: Question) {
    const { body, answer, since } = question
    const known = new Set(self.aiChatBotList.flatMap(({ id, questionId }) => [id, questionId]))
    const isAsked = ({ id, sender, message, createdAt }: StoredMessage) =>
      sender !== 'assistant' &&
      message.trim() === body.question.trim() &&
      !known.has(id) &&
      isSentSince(createdAt, since)

    const lower = self.raise('isAsking')
    try {
      for (const { id, name } of yield* possibleConversations(question)) {
        const { items } = yield* server(AiChatbotServices.getConversationMessages(id))
        const asked = items.find(isAsked)
        if (!asked) continue
        answer.setGeneratingMessageId(asked.id)
        void pollStoredAnswer(id, answer)
        return { id, name }
      }
    } catch {
      // Without the search, the question counts as not arrived.
    } finally {
      lower()
    }
    return undefined
  }

  return { pollStoredAnswer, isDecided, findAsked }
}
