import { cast, flow } from 'mobx-state-tree'
import { encodeLang } from '@/i18n/helpers/multilingual'
import { i18n } from '@/i18n/i18n'
import { showSnackBar } from '@/overlays/hosts/calls'
import { AiChatBoxHelper } from '../services/AiChatBoxHelper'
import { AiChatbotServices, type AskBody } from '../services/AiChatbotServices'
import type { AiChatbotMessage } from './AiChatbotModel'
import { answerCallbacks, follow, TIME_ZONE } from './answerStream'
import type { AssistantStateInstance } from './assistantState'
import { findAgent } from './findAgent'
import { changed } from './pagedRecords'
import type { AnswerFeedback, PendingAttachment } from './records'
import { isUnknown, server } from './server'
import { isShown, type Question, storedAnswers } from './storedAnswers'

type Conversation = { id: string; name: string }

/** How asking a question has ended. */
interface Outcome {
  /** The conversation of the question, if the server has reported one. */
  conversation?: Conversation
  failure?: unknown
  /** The response was lost, but the server has the question. Its answer is polled. */
  isFound?: boolean
}

const uploadedIds = (attachments: PendingAttachment[]) =>
  attachments.flatMap(({ uploadedId }) => uploadedId ?? [])

/** The files as their question shows them in the chat. */
const shownFiles = (attachments: PendingAttachment[]) =>
  attachments.map(({ localUri, fileName, sizeBytes, mimeType, uploadedId }) => ({
    uri: localUri,
    fileName,
    sizeBytes,
    mimeType,
    attachmentId: uploadedId,
  }))

/** The actions to ask a question, stop its answer and rate an answer. */
export const chatActions = (self: AssistantStateInstance) => {
  const { pollStoredAnswer, findAsked } = storedAnswers(self)
  let lastSecond = 0
  /**
   * The last question whose request failed before any event arrived, and which was not found on the server.
   * It may have arrived there all the same.
   */
  let lostQuestion: Question | undefined

  /** Takes the files for a question. Failed files stay in the list, so that the user can remove them. */
  function takeAttachments() {
    const attachments = self.pendingAttachments.filter(({ failed }) => !failed)
    self.sentConversationAttachmentCount += uploadedIds(attachments).length
    if (attachments.length) self.pendingAttachments = self.pendingAttachments.filter(({ failed }) => failed)
    return attachments
  }

  /** Adds the question and an empty answer that is being generated. Returns the answer. */
  function beginAnswer(text: string, attachments: PendingAttachment[]) {
    // Two questions within one second need different ids.
    lastSecond = Math.max(Math.floor(Date.now() / 1000), lastSecond + 1)
    const id = AiChatBoxHelper.generateTempAiChatBot(String(lastSecond))
    const message = { collectionName: encodeLang(i18n.language), updatedAt: String(lastSecond) }
    const question = AiChatBoxHelper.formatAiChatBox({ ...message, id, message: text }, 'sender')
    const emptyAnswer = AiChatBoxHelper.formatAiChatBox({ ...message, id: `${id}_r` }, 'receiver')
    self.aiChatBotList.push(
      cast({ ...question, userAttachments: shownFiles(attachments) }),
      cast(emptyAnswer),
    )
    const answer = self.lastMessage as AiChatbotMessage
    answer.startStream()
    return answer
  }

  /** Creates the request: for the open conversation, or for a new one in a project or with an agent. */
  function requestFor(
    question: string,
    agentId: string,
    webSearch: boolean,
    attachmentIds: string[],
  ): AskBody {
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

  /** Adds a question and its empty answer to the chat, and creates the request. */
  function prepare(text: string, agentId: string, webSearch: boolean, takeBack?: () => boolean): Question {
    const attachments = takeAttachments()
    return {
      body: requestFor(text, agentId, webSearch, uploadedIds(attachments)),
      answer: beginAnswer(text, attachments),
      attachments,
      takeBack,
      since: Date.now(),
      listed: new Set([...self.conversations, ...self.projectConversations].map(({ id }) => id)),
    }
  }

  /**
   * If the response to the same question was lost before, looks for that question on the server, so that it
   * is not sent twice.
   */
  function* findLostQuestion(question: Question) {
    const lost = lostQuestion
    lostQuestion = undefined
    if (lost?.body.question !== question.body.question) return undefined
    if (lost.body.conversationId !== question.body.conversationId) return undefined
    // If this attempt fails as well, later look-ups must still find the question of the first attempt.
    question.since = lost.since
    question.listed = lost.listed
    return yield* findAsked(question)
  }

  /** Streams the answer to a question until it ends. */
  function* send(question: Question, tell: (conversationId: string) => void) {
    const { body, answer } = question
    const callbacks = answerCallbacks(answer)
    let conversation: Conversation | undefined
    const request = body.projectId
      ? AiChatbotServices.askMessageV2ProjectStream
      : AiChatbotServices.askMessageV2Stream
    const exchange = request(body, {
      ...callbacks,
      onUserMessage: answer.setGeneratingMessageId,
      onReasoning: answer.appendReasoningChunk,
      onThinkingSummary: answer.setReasoningSummary,
      onDesignNote: answer.setDesignNote,
      onArtifact: answer.upsertArtifact,
      onToolCall: answer.addToolCall,
      onToolCallResult: answer.updateToolCallResult,
      onConversation(id, name = '') {
        conversation = { id, name }
        tell(id)
      },
      onDone(messageId) {
        callbacks.onDone(messageId)
        // The next question belongs to the conversation, even if it is asked before the stream ends.
        self.write(() => conversation && isShown(answer) && keepConversation(conversation, question))
      },
    })
    const failure = yield* follow(self, answer, exchange)
    return { conversation, failure }
  }

  /**
   * Sends a question, unless the server already has it, and waits for the end of the stream. `tell` receives
   * the id of the question's conversation as soon as the stream reports it.
   */
  function* ask(question: Question, tell: (conversationId: string) => void) {
    const { body, answer } = question
    const known = yield* findLostQuestion(question)
    if (known) return { conversation: known, isFound: true }
    try {
      if (body.agentId === '') body.agentId = yield* server(findAgent(self))
    } catch (failure) {
      return { failure }
    }
    // The user may have stopped the answer meanwhile.
    if (answer.generativeStatus !== 'generating') return {}

    const { conversation, failure } = yield* send(question, tell)
    const hasArrived = conversation || answer.questionId
    // Status 404 means that the server has refused the question.
    if (!failure || hasArrived || isUnknown(failure)) return { conversation, failure }
    const found = yield* findAsked(question)
    if (found) return { conversation: found, isFound: true }
    lostQuestion = question
    return { failure }
  }

  /** Adds a conversation to the list of past ones. If it is listed without a name, adds the name. */
  function listConversation({ id, name }: Conversation) {
    const held = self.conversations.find((each) => each.id === id)
    if (!held) self.conversations = [{ id, name, createdAt: new Date().toISOString() }, ...self.conversations]
    else if (!held.name && name) self.conversations = changed(self.conversations, id, { name })
  }

  /** Lists the conversation of a question, and opens it unless the user has left the chat. */
  function keepConversation(conversation: Conversation, { body, answer }: Question) {
    if (self.deletedConversationIds.has(conversation.id)) return
    listConversation(conversation)
    if (!isShown(answer)) return
    self.agentConversationId = conversation.id
    if (body.projectId) self.agentConversationProjectId = body.projectId
  }

  /**
   * Takes an unanswered question out of the chat, and puts its files back. Its text is already back in the
   * field, unless the question was a suggested one.
   */
  function takeOut({ answer, attachments }: Question) {
    const place = self.aiChatBotList.indexOf(answer)
    self.aiChatBotList.splice(place - 1, 2)
    self.sentConversationAttachmentCount -= uploadedIds(attachments).length
    self.pendingAttachments = [...attachments, ...self.pendingAttachments]
    showSnackBar({ txMessage: 'general.somethingWentWrong' })
  }

  /** Gives an unanswered question back to the user. If that is impossible, it stays in the chat. */
  function giveBack(question: Question, failure: unknown) {
    const { answer, takeBack } = question
    const hasLeft = !isShown(answer)
    if (!hasLeft && takeBack?.()) return takeOut(question)
    answer.markCutOff()
    // A user who has left the chat would otherwise believe that the question was sent.
    if (hasLeft && failure) showSnackBar({ txMessage: 'general.somethingWentWrong' })
  }

  /** Completes the answer. If it is not whole, marks it as cut off or gives the question back. */
  function endAnswer(question: Question, { conversation, failure }: Outcome) {
    const { body, answer } = question
    // The answer is complete, or the user has stopped it.
    if (answer.generativeStatus !== 'generating') return
    const isEmpty = !answer.messageTemp && answer.segments.length === 0
    answer.completeStream()
    const isWhole = answer.hasPendingApproval || (!failure && !isEmpty)
    if (isWhole) return

    const hasResponse = conversation || answer.questionId || !isEmpty
    if (hasResponse) answer.markCutOff()
    else giveBack(question, failure)
    const conversationId = body.conversationId ?? conversation?.id
    // The server continues the answer even if the connection is lost.
    if (answer.questionId && conversationId) void pollStoredAnswer(conversationId, answer)
    // Comes last, because it resets the count of sent files, which `giveBack` reduces.
    if (body.conversationId && isUnknown(failure)) self.loseConversation(body.conversationId)
  }

  function abortStream() {
    self.streamAbort?.()
    self.streamAbort = undefined
  }

  return {
    /**
     * Sends a question and resolves when the stream of its answer has ended. After an interrupted stream, the
     * answer may still be polled. While an answer is running, another question only stops that answer. If the
     * question did not reach the assistant, `takeBack` is called to put the text back into the field. If it
     * returns true, the question is removed from the chat.
     */
    sendMessageV2: flow(function* (
      text: string,
      agentId: string,
      webSearch: boolean,
      takeBack?: () => boolean,
    ) {
      if (self.isAwaitingApproval) {
        showSnackBar({ txMessage: 'copilot.approval_needed_banner' })
        return
      }
      if (self.isLoadingGenerative) {
        abortStream()
        self.lastMessage?.stopGen()
        return
      }
      const question = prepare(text, agentId, webSearch, takeBack)
      let tell: (conversationId?: string) => void = () => undefined
      const firstConversation = new Promise<string | undefined>((resolve) => {
        tell = resolve
      })
      // Files added while the answer is running belong to its new conversation.
      if (!question.body.conversationId) self.firstConversation = firstConversation

      const outcome: Outcome = yield* ask(question, tell)
      const { conversation, isFound } = outcome
      if (conversation) keepConversation(conversation, question)
      if (self.firstConversation === firstConversation) self.firstConversation = undefined
      // This call has no effect if the stream has already reported the id. Without an id, files added meanwhile
      // get a conversation of their own.
      tell(conversation?.id)
      if (!isFound) endAnswer(question, outcome)
    }),

    /** Stops the running answer and keeps the text received so far. */
    pauseGeneration: flow(function* () {
      abortStream()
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
