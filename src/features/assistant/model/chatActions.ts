import { cast, flow, hasParent, toGenerator } from 'mobx-state-tree'
import { encodeLang } from '@/i18n/helpers/multilingual'
import { i18n } from '@/i18n/i18n'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { Exchange } from '../api/exchange'
import type { StreamCallbacks } from '../api/streamEvents'
import { AiChatBoxHelper } from '../services/AiChatBoxHelper'
import { AiChatbotServices, type AskBody } from '../services/AiChatbotServices'
import type { AiChatbotMessage } from './AiChatbotModel'
import type { ApprovalDecision, ApprovalRequest } from './approval'
import type { AssistantStateInstance } from './assistantState'
import { findAgent } from './findAgent'
import type { AnswerFeedback, PendingAttachment } from './records'
import { isUnknown, serverOf, whileSignedIn } from './serverOf'
import { type Sending, storedAnswers } from './storedAnswers'

const TIME_ZONE = 'Asia/Saigon'

/** The callbacks for every stream of an answer. */
const commonCallbacks = (answer: AiChatbotMessage) => ({
  onChunk: answer.appendStreamChunk,
  onToolStatus: (_tool: string, label: string) => answer.setToolStatusLabel(label),
  onApprovalRequest: answer.setPendingApproval,
  onArtifactFile: answer.addArtifactFile,
  onDone(messageId: string) {
    if (messageId) answer.setId(messageId)
    answer.completeStream()
  },
})

const askCallbacks = (answer: AiChatbotMessage) => ({
  ...commonCallbacks(answer),
  onUserMessage: answer.setGeneratingMessageId,
  onReasoning: answer.appendReasoningChunk,
  onThinkingSummary: answer.setReasoningSummary,
  onDesignNote: answer.setDesignNote,
  onArtifact: answer.upsertArtifact,
  onToolCall: answer.addToolCall,
  onToolCallResult: answer.updateToolCallResult,
})

const isClosed = (decisions: ApprovalDecision[]) =>
  decisions.some((decision) => decision.type === 'edit' && decision.editedAction.args.closed)

/** The actions to ask a question, stop its answer, decide on an approval request and rate an answer. */
export const chatActions = (self: AssistantStateInstance) => {
  const server = serverOf(self)
  const { pollStoredAnswer, findAsked, isDecided } = storedAnswers(self)
  let lastSecond = 0
  /**
   * The last question whose request failed before any event arrived, and which was not found on the server.
   * It may have arrived there all the same.
   */
  let lostQuestion: { body: AskBody; sending: Sending } | undefined

  /** Waits for the end of a stream, which can be stopped until then. Returns the error, if any. */
  function* follow(answer: AiChatbotMessage, { promise, abort, withdraw }: Exchange) {
    const lower = self.raise('isAsking')
    const stream = { answer, abort, withdraw }
    self.runningStreams.add(stream)
    self.streamAbort = abort
    let failure: unknown
    try {
      yield* toGenerator(whileSignedIn(self, promise))
    } catch (error) {
      failure = error
    }
    self.runningStreams.delete(stream)
    if (self.streamAbort === abort) self.streamAbort = undefined
    lower()
    return failure
  }

  /** Adds the question and an empty answer that is being generated. */
  function beginAnswer(question: string) {
    const language = encodeLang(i18n.language)
    // Two questions within one second need different ids.
    lastSecond = Math.max(Math.floor(Date.now() / 1000), lastSecond + 1)
    const id = AiChatBoxHelper.generateTempAiChatBot(String(lastSecond))
    const message = { collectionName: language, updatedAt: String(lastSecond) }
    const userAttachments = self.pendingAttachments
      .filter(({ failed }) => !failed)
      .map(({ localUri, fileName, sizeBytes, mimeType, uploadedId }) => ({
        uri: localUri,
        fileName,
        sizeBytes,
        mimeType,
        attachmentId: uploadedId,
      }))
    self.aiChatBotList.push(
      cast({
        ...AiChatBoxHelper.formatAiChatBox({ ...message, id, message: question }, 'sender'),
        userAttachments,
      }),
      cast(AiChatBoxHelper.formatAiChatBox({ ...message, id: `${id}_r` }, 'receiver')),
    )
    const answer = self.lastMessage as AiChatbotMessage
    answer.startStream()
    return answer
  }

  /**
   * Takes the uploaded files for the question. Failed files stay in the list, so that the user can remove
   * them.
   */
  function takeAttachments() {
    const attachmentIds = self.uploadedAttachmentIds
    self.sentConversationAttachmentCount += attachmentIds.length
    if (self.pendingAttachments.length) {
      self.pendingAttachments = self.pendingAttachments.filter(({ failed }) => failed)
    }
    return attachmentIds
  }

  /**
   * Removes a question that got no response, after its text has been put back into the field. Puts its files
   * back, too.
   */
  function takeOut(answer: AiChatbotMessage, attachments: PendingAttachment[]) {
    const place = self.aiChatBotList.indexOf(answer)
    self.aiChatBotList.splice(place - 1, 2)
    self.sentConversationAttachmentCount -= attachments.filter(({ uploadedId }) => uploadedId).length
    self.pendingAttachments = [...attachments, ...self.pendingAttachments]
    showSnackBar({ txMessage: 'general.somethingWentWrong' })
  }

  function requestFor(question: string, agentId: string, webSearch: boolean): AskBody {
    const attachmentIds = takeAttachments()
    const { agentConversationId: conversationId, activeProjectId: projectId } = self
    if (conversationId) {
      const enableWebSearch = !self.agentConversationProjectId && webSearch && self.agentHasWebSearch
      return { question, conversationId, attachmentIds, enableWebSearch, timeZone: TIME_ZONE }
    }
    if (projectId) {
      const projectName = self.activeProjectName ?? ''
      return { question, projectId, projectName, attachmentIds, timeZone: TIME_ZONE }
    }
    return { question, agentId, attachmentIds, enableWebSearch: webSearch, timeZone: TIME_ZONE }
  }

  /**
   * Looks for the same question on the server if its last response was lost, so that it is not sent twice.
   */
  function* findLostQuestion(body: AskBody) {
    const isSame =
      lostQuestion?.body.question === body.question &&
      lostQuestion.body.conversationId === body.conversationId
    const sending = isSame ? lostQuestion?.sending : undefined
    lostQuestion = undefined
    return sending && (yield* findAsked(body, sending))
  }

  function listConversation(id: string, name: string) {
    const held = self.conversations.find((each) => each.id === id)
    if (!held) self.conversations = [{ id, name, createdAt: new Date().toISOString() }, ...self.conversations]
    else if (!held.name && name) {
      self.conversations = self.conversations.map((each) => (each === held ? { ...each, name } : each))
    }
  }

  return {
    /**
     * Sends a question and resolves when its answer has ended. While an answer is running, another question
     * only stops that answer. If the question did not reach the assistant, `takeBack` is called to put the
     * text back into the field. If it returns true, the question is removed from the chat.
     */
    sendMessageV2: flow(function* (
      question: string,
      agentId: string,
      webSearch: boolean,
      takeBack?: () => boolean,
    ) {
      if (self.isAwaitingApproval) {
        showSnackBar({ txMessage: 'copilot.approval_needed_banner' })
        return
      }
      if (self.isLoadingGenerative) {
        self.streamAbort?.()
        self.streamAbort = undefined
        self.lastMessage?.stopGen()
        return
      }
      const answer = beginAnswer(question)
      const attachments = self.pendingAttachments.filter(({ failed }) => !failed)
      const body = requestFor(question, agentId, webSearch)

      let conversation: { id: string; name: string } | undefined
      let tellConversation: (id?: string) => void = () => undefined
      const firstConversation = new Promise<string | undefined>((resolve) => {
        tellConversation = resolve
      })
      // Files added while the answer is running belong to its new conversation.
      if (!body.conversationId) self.firstConversation = firstConversation

      const callbacks: StreamCallbacks = {
        ...askCallbacks(answer),
        onConversation(id, name = '') {
          conversation = { id, name }
          tellConversation(id)
        },
      }
      const ask = body.projectId
        ? AiChatbotServices.askMessageV2ProjectStream
        : AiChatbotServices.askMessageV2Stream
      let failure: unknown
      const listed = new Set([...self.conversations, ...self.projectConversations].map(({ id }) => id))
      const sending = { since: Date.now(), listed }
      let found = yield* findLostQuestion(body)
      try {
        if (body.agentId === '') body.agentId = yield* toGenerator(whileSignedIn(self, findAgent(self)))
      } catch (error) {
        failure = error
      }
      // The user may have stopped the answer meanwhile.
      if (!found && !failure && answer.generativeStatus === 'generating') {
        failure = yield* follow(answer, ask(body, callbacks))
        const isAcknowledged = conversation || answer.questionId
        if (failure && !isAcknowledged && !isUnknown(failure)) found = yield* findAsked(body, sending)
        if (failure && !isAcknowledged && !found) lostQuestion = { body, sending }
      }
      if (found) {
        answer.setGeneratingMessageId(found.questionId)
        conversation = found.conversation
        tellConversation(conversation.id)
      }

      // Do not reopen the conversation if the user left the chat while the answer was running.
      const isShown = hasParent(answer)
      if (conversation && !self.deletedConversationIds.has(conversation.id)) {
        if (isShown) {
          self.agentConversationId = conversation.id
          if (body.projectId) self.agentConversationProjectId = body.projectId
        }
        listConversation(conversation.id, conversation.name)
      }
      if (self.firstConversation === firstConversation) self.firstConversation = undefined
      tellConversation()

      if (found) return void pollStoredAnswer(found.conversation.id, answer)

      const isOpen = answer.generativeStatus === 'generating' && !answer.hasPendingApproval
      const isEmpty = !answer.messageTemp && answer.segments.length === 0
      const isCutOff = isOpen && (failure || isEmpty)
      if (answer.generativeStatus === 'generating') answer.completeStream()
      if (!isCutOff) return
      const hasResponse = Boolean(conversation || answer.questionId || !isEmpty)
      if (isShown && !hasResponse && takeBack?.()) takeOut(answer, attachments)
      else answer.markCutOff()
      const conversationId = body.conversationId ?? conversation?.id
      // The server continues the answer even if the connection is lost.
      if (answer.questionId && conversationId) void pollStoredAnswer(conversationId, answer)
      // A user who has left the chat would otherwise believe that the question was sent.
      if (!isShown && !hasResponse && failure) showSnackBar({ txMessage: 'general.somethingWentWrong' })
      if (body.conversationId && isUnknown(failure)) self.loseConversation(body.conversationId)
    }),

    /** Stops the running answer and keeps the text received so far. */
    pauseGeneration: flow(function* () {
      self.streamAbort?.()
      self.streamAbort = undefined
      const answer = self.lastMessage
      const questionId = answer?.generatingMessageId
      answer?.setGeneratingMessageId(null)
      if (answer?.generativeStatus === 'generating') answer.completeStream()
      self.lower('isAsking')
      if (!questionId) return
      try {
        yield* server(AiChatbotServices.pauseMessage(questionId))
      } catch {
        // In the app the answer has stopped in any case.
      }
    }),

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
      // An answer from the history needs this id to be stopped, and to be found on the server.
      answer.setGeneratingMessageId(answer.questionId ?? question?.id ?? null)
      answer.resumeStream()
      answer.clearDraftAnswers()
      const { displaySegments } = answer
      const body = { conversationId, decisions, timeZone: TIME_ZONE }
      let isHeard = false
      let failure: unknown
      const common = commonCallbacks(answer)
      const callbacks: StreamCallbacks = {
        ...common,
        onApprovalRequest(next) {
          isHeard = true
          common.onApprovalRequest(next)
        },
        onDone(messageId) {
          isHeard = true
          common.onDone(messageId)
        },
      }
      // The server applies decisions to its current request, which may not be the one that the user has read.
      const lower = self.raise('isAsking')
      const wasDecided = yield* isDecided(conversationId, answer, request)
      lower()
      if (wasDecided) return true
      const isSent = answer.generativeStatus === 'generating'
      if (isSent) failure = yield* follow(answer, AiChatbotServices.approveActionStream(body, callbacks))

      const isStopped = answer.generativeStatus !== 'generating'
      answer.flushStreamBuffer()
      // The server can also refuse decisions with a successful status, in a response without events.
      const hasGrown = answer.displaySegments !== displaySegments
      if (isHeard || (hasGrown && !failure && !isStopped)) {
        if (!isStopped) answer.completeStream()
        return true
      }
      if (isSent && (yield* isDecided(conversationId, answer, request))) return true
      if (answer.generativeStatus === 'generating') answer.completeStream()

      answer.setPendingApproval(request)
      answer.restoreDraftAnswers(draftAnswers, draftCustomAnswers)
      // If the user dismissed the questions or stopped the answer, the sheet does not open again by itself.
      if (isClosed(decisions) || isStopped) answer.markApprovalAutoOpened()
      if (!isStopped) showSnackBar({ txMessage: 'general.somethingWentWrong' })
      return false
    }),

    /** Resolves with true if the server has accepted the feedback. */
    submitFeedback: flow(function* (feedback: AnswerFeedback) {
      const message = self.aiChatBotList.find(({ id }) => id === feedback.id)
      const before = message?.feedback ?? null
      message?.changeFeedBack(feedback.rating)
      // The server does not know an answer with a temporary id.
      if (!self.agentConversationId || AiChatBoxHelper.isTempAiChatBot(feedback.id)) return false
      try {
        yield* server(AiChatbotServices.feedback(feedback))
        return true
      } catch {
        if (message && message.feedback === feedback.rating) message.changeFeedBack(before)
        showSnackBar({ txMessage: 'general.somethingWentWrong' })
        return false
      }
    }),
  }
}
