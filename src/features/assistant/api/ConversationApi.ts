import { createForm } from '@/foundation/http/createForm'
import type { LocalFile } from '@/platform/files'
import type {
  AgentInfo,
  AgentSummary,
  AnswerFeedback,
  ConversationAttachment,
  ConversationSummary,
  McpConnection,
  Page,
} from '../model/records'
import type { ConversationPage } from '../services/historyRecords'
import { get, inner, patch, post, remove } from './calls'
import { at } from './paths'

/** Large files on a slow line. */
const UPLOAD_TIMEOUT_MS = 600_000

/** Agents, connectors, conversations, their messages and attachments. */
export const ConversationApi = {
  getAgentList: (page = 1, size = 10) =>
    inner(get<Page<AgentSummary>>(at('agent', 'end-user'), { page, size })),
  getDefaultAgents: () => inner(get<AgentSummary[]>(at('agent', 'end-user', 'default'))),
  getAgentBasicInfo: async (agentId: string) =>
    inner(get<AgentInfo | null | undefined>(at('agent', agentId, 'basic-info'))),

  getMcpConnections: () => inner(get<McpConnection[]>(at('mcp-connection', 'available'))),
  connectMcpConnection: async (code: string) =>
    inner(post<{ authorizationUrl?: string; success?: boolean }>(at('mcp-connection', code, 'connect'))),
  disconnectMcpConnection: async (code: string) => remove(at('mcp-connection', code)),
  setMcpConnectionEnabled: async (code: string, enabled: boolean) =>
    patch(at('mcp-connection', code, 'enabled'), { enabled }),

  pauseMessage: async (messageId: string) => post(at('messages', messageId, 'pause')),
  getConversationMessages: async (conversationId: string, page = 1, size = 12) =>
    inner(get<ConversationPage>(at('conversations', conversationId), { page, size })),
  getConversations: (page = 1, size = 12) =>
    inner(get<Page<ConversationSummary>>(at('conversations'), { page, size })),
  getPinnedConversations: (page = 1, size = 20) =>
    inner(get<{ items: ConversationSummary[] }>(at('conversations', 'pinned'), { page, size })),
  pinConversation: async (conversationId: string) => post(at('conversations', conversationId, 'pin')),
  unpinConversation: async (conversationId: string) => remove(at('conversations', conversationId, 'pin')),
  renameConversation: async (conversationId: string, name: string) =>
    patch(at('conversations', conversationId), { name }),
  deleteConversation: async (conversationId: string) => remove(at('conversations', conversationId)),
  initConversationV2: (agentId: string) => post<{ id: string }>(at('conversations', 'init'), { agentId }),
  getExportFormats: async () => (await inner(get<{ formats: string[] }>(at('exports', 'formats'))))?.formats,
  feedback: (body: AnswerFeedback) => post('/ai-chatbot/api/feedback', body),

  uploadAttachment: async (conversationId: string, file: LocalFile) =>
    post<{ id: string }>(
      at('conversations', conversationId, 'attachments', 'upload'),
      await createForm([['file', file]]),
      { timeout: UPLOAD_TIMEOUT_MS },
    ),
  getAttachmentStatus: async (attachmentId: string) =>
    get<{ ragIndexing?: { status: string }[] }>(at('attachments', attachmentId)),
  getAttachmentViewUrl: async (attachmentId: string) =>
    inner(get<{ viewUrl: string; originalFileName: string }>(at('attachments', attachmentId, 'view-url'))),
  getConversationAttachments: async (conversationId: string, page = 1, size = 20) =>
    inner(
      get<Page<ConversationAttachment>>(at('conversations', conversationId, 'attachments'), { page, size }),
    ),
  transcribeAudio: async (file: LocalFile, language?: string) =>
    post<{ text?: string }>(
      at('transcription'),
      await createForm([
        ['file', file],
        ['language', language || undefined],
      ]),
    ),
}
