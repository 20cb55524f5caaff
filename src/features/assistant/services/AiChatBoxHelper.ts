import { readEach } from '@/foundation/helpers/readEach'
import { decodeLang } from '@/i18n/helpers/multilingual'
import type { AiChatbotRecord } from '../model/AiChatbotModel'
import type { ApprovalRequest } from '../model/approval'
import { addText, addToolCall, type MessageSegment } from '../model/segments'
import { decodedName } from './decodedName'
import type { StoredBlock, StoredGroup, StoredMessage, StoredMetadata, StoredStep } from './historyRecords'

const TEMPORARY = 'AI-CHAT-BOT'
const MENTION = /<mention>([^<]+)<\/mention>/g

export type MentionPart = { type: 'text'; value: string } | { type: 'mention'; agentId: string }

export interface NewMessage {
  id: string
  message?: string
  /** The language code in the server's format. */
  collectionName: string
  updatedAt: string
}

/** Adds a stored step of an answer to its segments. */
function addStep(segments: MessageSegment[], step: StoredStep | StoredBlock): MessageSegment[] {
  switch (step.type) {
    case 'text':
      return addText(segments, step.text)
    case 'tool_call':
      return addToolCall(segments, { ...step.toolCall })
    case 'reasoning': {
      const { text, summary } = step
      const blockIndex = 'blockIndex' in step ? { blockIndex: step.blockIndex } : {}
      return [...segments, { type: 'reasoning', text, summary, ...blockIndex }]
    }
    case 'artifact':
      return [...segments, { type: 'artifact', artifact: step.artifact }]
    case 'artifact_file': {
      const { path, title, version } = step
      return [...segments, { type: 'artifact_file', file: { path, title, version } }]
    }
    case 'design_note':
      return [...segments, { type: 'reasoning', text: step.text }]
    default:
      return segments
  }
}

const STEPS = ['tool_call', 'reasoning', 'artifact_file']

/** Turns stored messages and new questions into messages of the chat. */
export const AiChatBoxHelper = {
  generateTempAiChatBot: (suffix: string) => `${TEMPORARY}-${suffix}`,
  /** True until the server has assigned an id to the message. */
  isTempAiChatBot: (id?: string | null) => Boolean(id?.startsWith(TEMPORARY)),

  extractMentionIds: (text: string) => [...text.matchAll(MENTION)].map(([, id = '']) => id),
  splitMentions: (text: string): MentionPart[] =>
    // With a group in the pattern, `split` returns the surrounding text and the groups in turn.
    text
      .split(MENTION)
      .flatMap((part, index): MentionPart[] =>
        index % 2 ? [{ type: 'mention', agentId: part }] : part ? [{ type: 'text', value: part }] : [],
      ),

  formatAiChatBox(
    { id, message = '', collectionName, updatedAt }: NewMessage,
    type: 'sender' | 'receiver',
  ): AiChatbotRecord {
    const language = decodeLang(collectionName)
    return { id, message: { [language]: message }, type, updatedAt, languageDefault: language }
  },

  formatConversationMessageItem(item: StoredMessage, language: string): AiChatbotRecord {
    const type = item.sender === 'assistant' ? 'receiver' : 'sender'
    const { metadata } = item
    return {
      id: item.id,
      message: { [language]: item.message },
      type,
      updatedAt: item.createdAt,
      feedback: item.feedback?.rating ?? null,
      languageDefault: language,
      userAttachments:
        type === 'sender'
          ? readEach(item.attachments ?? [], ({ attachment }) => ({
              uri: '',
              fileName: decodedName(attachment.originalFileName ?? ''),
              sizeBytes: attachment.sizeBytes,
              mimeType: attachment.mimeType ?? '',
              attachmentId: attachment.id,
            }))
          : [],
      historySegments:
        // Answers with blocks may have null for the groups.
        metadata?.groups
          ? AiChatBoxHelper.buildSegmentsFromGroups(metadata.groups)
          : AiChatBoxHelper.buildSegmentsFromBlocks(metadata?.blocks),
    }
  },

  buildSegmentsFromBlocks: (blocks?: StoredBlock[] | null) =>
    (blocks ?? []).filter(Boolean).reduce<MessageSegment[]>(addStep, []),

  buildSegmentsFromGroups: (groups?: StoredGroup[] | null) =>
    (groups ?? []).filter(Boolean).reduce<MessageSegment[]>((segments, { steps, final }) => {
      const worked = (steps ?? []).filter((step) => STEPS.includes(step?.type)).reduce(addStep, segments)
      return final?.type === 'text' && final.text ? addText(worked, final.text) : worked
    }, []),

  /** Only a request at the end of the answer can still be pending. */
  extractPendingApproval(metadata?: StoredMetadata | null): ApprovalRequest | null {
    const final = Array.isArray(metadata?.groups) ? metadata.groups.at(-1)?.final : undefined
    if (final?.type !== 'approval_request' || !final.request || final.decisions?.length) return null
    const { actionRequests, reviewConfigs } = final.request
    return { type: 'approval_request', actionRequests, reviewConfigs }
  },
}
