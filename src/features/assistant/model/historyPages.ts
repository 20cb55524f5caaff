import { readEach } from '@/foundation/helpers/readEach'
import { encodeLang } from '@/i18n/helpers/multilingual'
import { i18n } from '@/i18n/i18n'
import { AiChatBoxHelper } from '../services/AiChatBoxHelper'
import type { StoredMessage } from '../services/historyRecords'
import { type AiChatbotMessage, AiChatbotModel } from './AiChatbotModel'

/** Turns a stored message into a message of the chat. */
function recordOf(item: StoredMessage): AiChatbotMessage {
  const record = AiChatbotModel.create(AiChatBoxHelper.formatConversationMessageItem(item, i18n.language))
  if (record.type === 'receiver') {
    record.resetMessage()
    const approval = AiChatBoxHelper.extractPendingApproval(item.metadata)
    if (approval) record.setPendingApproval(approval)
  }
  return record
}

/** A question without an answer counts as still being answered for this long. */
export const LONGEST_ANSWER_MS = 600_000

export const isYoung = ({ createdAt }: StoredMessage) =>
  Math.abs(Date.now() - Date.parse(createdAt)) < LONGEST_ANSWER_MS

export const isBeingAnswered = (message: StoredMessage) => message.sender !== 'assistant' && isYoung(message)

/**
 * The user has decided on the approval request at the end of this answer. The server stores the rest of the
 * answer when it is complete.
 */
export function isContinued({ metadata }: StoredMessage) {
  const final = Array.isArray(metadata?.groups) ? metadata.groups.at(-1)?.final : undefined
  return final?.type === 'approval_request' && Boolean(final.decisions?.length)
}

/** Creates an empty answer for a stored question that is still being answered. */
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
 * Returns the messages of a page (newest first) that are older than all those on screen, oldest first. New
 * messages shift the server's pages, so a page may repeat messages on screen. These may still have temporary
 * ids, but an answer knows the server's id of its question.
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
  // The page does not reach back to the oldest message on screen, so it has nothing older.
  if (last >= 0 && page[last]?.id !== names[0]) return []
  return page.slice(last + 1).reverse()
}
