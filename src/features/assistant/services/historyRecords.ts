import type { ApprovalDecision, ApprovalRequest } from '../model/approval'
import type { Pagination, Rating, SourceConfig } from '../model/records'
import type { ArtifactFileRef, StreamedArtifact, ToolCallRecord } from '../model/segments'

/** Messages as the server stores them. The structure of an answer is either in `groups` or in `blocks`. */

export type StoredBlock =
  | { type: 'text'; text: string }
  | { type: 'tool_call'; toolCall: ToolCallRecord }
  | { type: 'reasoning'; text: string; summary?: string }
  | { type: 'artifact'; artifact: StreamedArtifact }
  | ({ type: 'artifact_file' } & ArtifactFileRef)
  | { type: 'design_note'; text: string }

export type StoredStep =
  | { type: 'tool_call'; toolCall: ToolCallRecord }
  | { type: 'reasoning'; text: string; summary?: string; blockIndex?: number }
  | ({ type: 'artifact_file' } & ArtifactFileRef)

export type StoredFinal =
  | { type: 'text'; text: string }
  | {
      type: 'approval_request'
      request: Pick<ApprovalRequest, 'actionRequests' | 'reviewConfigs'>
      decisions?: ApprovalDecision[]
    }

export interface StoredGroup {
  steps?: StoredStep[]
  final?: StoredFinal
}
export interface StoredMetadata {
  groups?: StoredGroup[]
  blocks?: StoredBlock[]
}

export interface StoredMessage {
  id: string
  /** "assistant" for an answer; anything else is a question. */
  sender: string
  message: string
  createdAt: string
  feedback?: { rating: Rating } | null
  attachments?: {
    attachment: { id: string; originalFileName: string; sizeBytes: number; mimeType: string }
  }[]
  metadata?: StoredMetadata | null
}

export interface ConversationPage {
  /** Newest first. */
  items: StoredMessage[]
  pagination: Pagination
  conversation?: { projectId?: string | null; agent?: { sourceConfigs?: SourceConfig[] } | null }
}
