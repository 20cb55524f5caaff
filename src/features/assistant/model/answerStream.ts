import { toGenerator } from 'mobx-state-tree'
import { whileSignedIn } from '@/foundation/state/session'
import type { Exchange } from '../api/exchange'
import type { AiChatbotMessage } from './AiChatbotModel'
import type { AssistantStateInstance } from './assistantState'

/** Sent with each question and each decision. */
export const TIME_ZONE = 'Asia/Saigon'

/** The callbacks that every stream of an answer needs, after a question and after a decision. */
export const answerCallbacks = (answer: AiChatbotMessage) => ({
  onChunk: answer.appendStreamChunk,
  onToolStatus: (_tool: string, label: string) => answer.setToolStatusLabel(label),
  onApprovalRequest: answer.setPendingApproval,
  onArtifactFile: answer.addArtifactFile,
  onDone(messageId: string) {
    if (messageId) answer.setId(messageId)
    answer.completeStream()
  },
})

/** Waits for the end of a stream, which can be stopped until then. Returns the error, if any. */
export function* follow(self: AssistantStateInstance, answer: AiChatbotMessage, exchange: Exchange) {
  const { promise, abort, withdraw } = exchange
  const lower = self.raise('isAsking')
  const stream = { answer, abort, withdraw }
  self.runningStreams.add(stream)
  self.streamAbort = abort
  let failure: unknown
  try {
    yield* toGenerator(whileSignedIn(promise))
  } catch (error) {
    failure = error
  }
  self.runningStreams.delete(stream)
  if (self.streamAbort === abort) self.streamAbort = undefined
  lower()
  return failure
}
