import { readEach } from '@/foundation/helpers/readEach'
import { encodeLang } from '@/i18n/helpers/multilingual'
import { i18n } from '@/i18n/i18n'
import { AiChatBoxHelper } from '../services/AiChatBoxHelper'
import type { StoredMessage } from '../services/historyRecords'
import { type AiChatbotMessage, AiChatbotModel } from './AiChatbotModel'

/** A stored message as a record of the chat. */
function recordOf(item: StoredMessage): AiChatbotMessage {
  const record = AiChatbotModel.create(AiChatBoxHelper.formatConversationMessageItem(item, i18n.language))
  if (record.type === 'receiver') {
    record.resetMessage()
    const approval = AiChatBoxHelper.extractPendingApproval(item.metadata)
    if (approval) record.setPendingApproval(approval)
  }
  return record
}

/** Younger than this, a question without an answer is still being answered. */
export const LONGEST_ANSWER_MS = 600_000

export const isYoung = ({ createdAt }: StoredMessage) =>
  Math.abs(Date.now() - Date.parse(createdAt)) < LONGEST_ANSWER_MS

export const isBeingAnswered = (message: StoredMessage) => message.sender !== 'assistant' && isYoung(message)

/** Decided: what follows from it is stored once it is complete. */
export function isContinued({ metadata }: StoredMessage) {
  const final = Array.isArray(metadata?.groups) ? metadata.groups.at(-1)?.final : undefined
  return final?.type === 'approval_request' && Boolean(final.decisions?.length)
}

/** Stands where the answer to a stored question will be. */
export function awaitedAnswer({ id, createdAt }: StoredMessage): AiChatbotMessage {
  const answer = AiChatbotModel.create(
    AiChatBoxHelper.formatAiChatBox(
      {
        id: AiChatBoxHelper.generateTempAiChatBot(id),
        collectionName: encodeLang(i18n.language),
        updatedAt: createdAt,
      },
      'receiver',
    ),
  )
  answer.startStream()
  answer.setGeneratingMessageId(id)
  return answer
}

export const recordsOf = (items: readonly StoredMessage[]) => readEach(items, recordOf)

/**
 * What of a page (newest first) is older than everything on screen, oldest first. New messages push the server's
 * pages on, so that a page repeats what is shown; a message may still have its temporary id here, but an answer
 * knows what its question is called.
 */
export function olderThanShown<Item extends { id: string }>(
  shown: readonly AiChatbotMessage[],
  page: readonly Item[],
): Item[] {
  const names = shown
    .flatMap(({ questionId, id }) => [questionId, id])
    .filter((id) => id && !AiChatBoxHelper.isTempAiChatBot(id))
  const known = new Set(names)
  const last = page.findLastIndex(({ id }) => known.has(id))
  // Until the oldest one has come by, all that comes lies between messages that are shown.
  if (last >= 0 && page[last]?.id !== names[0]) return []
  return page.slice(last + 1).reverse()
}
