import { flow } from 'mobx-state-tree'
import type { TextKey } from '@/i18n/textKeys'
import { showSnackBar } from '@/overlays/hosts/calls'
import { AiChatbotServices, type ApproveBody } from '../services/AiChatbotServices'
import type { AiChatbotMessage } from './AiChatbotModel'
import { answerCallbacks, follow, TIME_ZONE } from './answerStream'
import type { ApprovalDecision, ApprovalRequest } from './approval'
import type { AssistantStateInstance } from './assistantState'
import type { conversationActions } from './conversationActions'
import { storedAnswers } from './storedAnswers'

const isDismissed = (decisions: ApprovalDecision[]) =>
  decisions.some((decision) => decision.type === 'edit' && decision.editedAction.args.closed)

type Store = AssistantStateInstance & Pick<ReturnType<typeof conversationActions>, 'selectConversation'>

/** The action to decide on an approval request. */
export const decisionActions = (self: Store) => {
  const { isDecided } = storedAnswers(self)

  /** Sends decisions and streams the rest of the answer. Returns true if the server has accepted them. */
  function* send(answer: AiChatbotMessage, body: ApproveBody) {
    const { displaySegments } = answer
    const callbacks = answerCallbacks(answer)
    let isConfirmed = false
    const exchange = AiChatbotServices.approveActionStream(body, {
      ...callbacks,
      onApprovalRequest(next) {
        isConfirmed = true
        callbacks.onApprovalRequest(next)
      },
      onDone(messageId) {
        isConfirmed = true
        callbacks.onDone(messageId)
      },
    })
    const failure = yield* follow(self, answer, exchange)
    answer.flushStreamBuffer()
    // The answer is complete, or the user has stopped it.
    if (answer.generativeStatus !== 'generating') return isConfirmed

    // The server can also refuse decisions with a successful status, in a response without events.
    const hasGrown = answer.displaySegments !== displaySegments
    const isAccepted = isConfirmed || (hasGrown && !failure)
    if (isAccepted) answer.completeStream()
    return isAccepted
  }

  /**
   * Sends decisions, unless the server already has some. The request is still pending if they were refused or
   * if the user has stopped the answer.
   */
  function* decide(answer: AiChatbotMessage, request: ApprovalRequest, body: ApproveBody) {
    const { conversationId } = body
    const isStopped = () => answer.generativeStatus !== 'generating'
    const reopen = (txMessage: TextKey) => {
      showSnackBar({ txMessage })
      self.selectConversation(conversationId)
    }
    const look = (hasFailed: boolean) => isDecided(conversationId, answer, request, reopen, hasFailed)

    // The server applies decisions to its current request, which may not be the one that the user has read.
    const lower = self.raise('isAsking')
    const wasDecided = yield* look(false)
    lower()
    if (wasDecided) return 'decided'
    if (isStopped()) return 'stopped'
    // Sent unchecked, the decisions could reach a newer request.
    if (wasDecided === undefined) return 'refused'

    if (yield* send(answer, body)) return 'decided'
    // The server may have received the decisions even though the request has failed.
    if (yield* look(true)) return 'decided'
    return isStopped() ? 'stopped' : 'refused'
  }

  return {
    /**
     * Sends the user's decisions, after which the same answer continues. `shown` is the request that the user
     * has seen: if another one is pending by now, nothing is sent. Resolves with false if the request is
     * still pending.
     */
    submitApprovalDecisions: flow(function* (decisions: ApprovalDecision[], shown?: ApprovalRequest | null) {
      const answer = self.lastMessage
      const request = answer?.pendingApproval
      const conversationId = self.agentConversationId
      if (!answer || !request || !conversationId || self.isLoadingAiChatBot) return false
      if (shown && shown !== request) return false

      const { draftAnswers, draftCustomAnswers } = answer
      const question = self.aiChatBotList[self.aiChatBotList.length - 2]
      // An answer from the history does not contain the id of its question, which is needed to stop the answer
      // and to find it on the server.
      answer.setGeneratingMessageId(answer.questionId ?? question?.id ?? null)
      answer.resumeStream()
      answer.clearDraftAnswers()
      const outcome = yield* decide(answer, request, { conversationId, decisions, timeZone: TIME_ZONE })
      if (outcome === 'decided') return true

      if (outcome === 'refused') {
        answer.completeStream()
        showSnackBar({ txMessage: 'general.somethingWentWrong' })
      }
      answer.setPendingApproval(request)
      answer.restoreDraftAnswers(draftAnswers, draftCustomAnswers)
      // If the user dismissed the questions or stopped the answer, the sheet does not open again by itself.
      if (isDismissed(decisions) || outcome === 'stopped') answer.markApprovalAutoOpened()
      return false
    }),
  }
}
