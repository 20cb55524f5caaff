import { get, inner, innerPage, patch, post, postAgain, remove } from '@/foundation/http/assistant/calls'
import { at } from '@/foundation/http/assistant/paths'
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
import { decodedName } from '../services/decodedName'
import type { ConversationPage } from '../services/historyRecords'
import { named, namedPage } from './named'

/** Long enough for large files on a slow connection. */
const UPLOAD_TIMEOUT_MS = 600_000

const withDecodedName = <File extends { originalFileName: string }>(file: File): File => ({
  ...file,
  originalFileName: decodedName(file.originalFileName ?? ''),
})

/** Agents, connectors, conversations, their messages and attachments. */
export const ConversationApi = {
  getAgentList: (page = 1, size = 10) =>
    namedPage(get<Page<AgentSummary>>(at('agent', 'end-user'), { page, size })),
  getDefaultAgents: async () =>
    (await inner(get<AgentSummary[]>(at('agent', 'end-user', 'default')))).map(named),
  getAgentBasicInfo: async (agentId: string) => {
    const agent = await inner(get<AgentInfo | null | undefined>(at('agent', agentId, 'basic-info')))
    return (
      agent && {
        ...named(agent),
        promptTopics: agent.promptTopics?.filter(Boolean),
        sourceConfigs: agent.sourceConfigs?.filter(Boolean),
      }
    )
  },

  getMcpConnections: async (): Promise<McpConnection[]> =>
    (await inner(get<McpConnection[]>(at('mcp-connection', 'available')))).map((connection) => ({
      ...named(connection),
      description: String(connection.description ?? ''),
    })),
  connectMcpConnection: async (code: string) =>
    inner(postAgain<{ authorizationUrl?: string; success?: boolean }>(at('mcp-connection', code, 'connect'))),
  disconnectMcpConnection: async (code: string) =>
    remove(at('mcp-connection', code), undefined, at('mcp-connection', code, 'connect')),
  setMcpConnectionEnabled: async (code: string, enabled: boolean) =>
    patch(at('mcp-connection', code, 'enabled'), { enabled }),

  pauseMessage: async (messageId: string) => post(at('messages', messageId, 'pause')),
  getConversationMessages: async (conversationId: string, page = 1, size = 12) => {
    const history = await inner(get<ConversationPage>(at('conversations', conversationId), { page, size }))
    return { ...history, items: history.items.filter(Boolean) }
  },
  getConversations: (page = 1, size = 12) =>
    namedPage(get<Page<ConversationSummary>>(at('conversations'), { page, size })),
  getPinnedConversations: (page = 1, size = 20) =>
    namedPage(get<Page<ConversationSummary>>(at('conversations', 'pinned'), { page, size })),
  pinConversation: async (conversationId: string) => postAgain(at('conversations', conversationId, 'pin')),
  unpinConversation: async (conversationId: string) => remove(at('conversations', conversationId, 'pin')),
  renameConversation: async (conversationId: string, name: string) =>
    patch(at('conversations', conversationId), { name }),
  deleteConversation: async (conversationId: string) => remove(at('conversations', conversationId)),
  initConversationV2: (agentId: string) => post<{ id: string }>(at('conversations', 'init'), { agentId }),
  getExportFormats: async () => (await inner(get<{ formats: string[] }>(at('exports', 'formats'))))?.formats,
  feedback: (body: AnswerFeedback) => postAgain('/ai-chatbot/api/feedback', body),

  uploadAttachment: async (conversationId: string, file: LocalFile) =>
    post<{ id: string }>(
      at('conversations', conversationId, 'attachments', 'upload'),
      await createForm([['file', file]]),
      { timeout: UPLOAD_TIMEOUT_MS },
    ),
  getAttachmentStatus: async (attachmentId: string) =>
    get<{ ragIndexing?: { status: string }[] }>(at('attachments', attachmentId)),
  getAttachmentViewUrl: async (attachmentId: string) => {
    const path = at('attachments', attachmentId, 'view-url')
    return withDecodedName(await inner(get<{ viewUrl: string; originalFileName: string }>(path)))
  },
  getConversationAttachments: async (conversationId: string, page = 1, size = 20) => {
    const path = at('conversations', conversationId, 'attachments')
    const { items, ...rest } = await innerPage(get<Page<ConversationAttachment>>(path, { page, size }))
    // An empty MIME type stands for an unknown one.
    return {
      ...rest,
      items: items.map((file) => ({ ...withDecodedName(file), mimeType: file.mimeType ?? '' })),
    }
  },
  transcribeAudio: async (file: LocalFile, language?: string) =>
    post<{ text?: string }>(
      at('transcription'),
      await createForm([
        ['file', file],
        ['language', language || undefined],
      ]),
    ),
}
