import { ArtifactServices } from '@/features/artifacts'
import { buildConfig } from '@/foundation/config/buildConfig'
import { at } from '@/foundation/http/assistant/paths'
import { ConversationApi } from '../api/ConversationApi'
import { type Exchange, streamAskRequest } from '../api/exchange'
import { ProjectApi } from '../api/ProjectApi'
import type { StreamCallbacks } from '../api/streamEvents'
import type { ApprovalDecision } from '../model/approval'
import { downloadExport } from './downloadExport'

/** The features beyond plain text that this app supports. */
const clientCapabilities = ['card:asset_inventory', 'approval:account_management']

export type AskBody = {
  question: string
  conversationId?: string
  projectId?: string
  projectName?: string
  agentId?: string
  attachmentIds: string[]
  enableWebSearch?: boolean
  timeZone: string
}
export type ApproveBody = { conversationId: string; decisions: ApprovalDecision[]; timeZone: string }

const ask = (body: AskBody, callbacks: StreamCallbacks): Exchange =>
  streamAskRequest(
    `${buildConfig.apiBaseUrl}${at('messages', 'v2', 'ask')}`,
    { clientCapabilities, ...body },
    callbacks,
  )

/** All requests to the assistant's back end. Errors are left to the callers. */
export const AiChatbotServices = {
  ...ConversationApi,
  ...ProjectApi,
  ...ArtifactServices,
  downloadExport,
  askMessageV2Stream: ask,
  /** For the first question of a conversation in a project. */
  askMessageV2ProjectStream: ask,
  approveActionStream: (body: ApproveBody, callbacks: StreamCallbacks): Exchange =>
    streamAskRequest(`${buildConfig.apiBaseUrl}${at('messages', 'v2', 'approve')}`, body, callbacks),
}
