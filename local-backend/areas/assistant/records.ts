/** One step of an answer. An answer is a list of steps, which are streamed or stored in the history. */
export type Step =
  | { do: 'label'; text: string }
  | { do: 'think'; text: string; summary?: string }
  | { do: 'tool'; tool: string; args: object; summary: string; status?: string; preview?: object }
  | { do: 'say'; text: string }
  | { do: 'artifact'; title: string; artifact: Artifact }
  | { do: 'file'; title: string; path: string; content: string }
  | { do: 'ask'; request: ApprovalRequest }

export interface Artifact {
  identifier: string
  artifactType: string
  variant: string | null
  content: string
}
export interface Action {
  name: string
  args: Record<string, any>
  description?: string
  details?: object
}
export interface ApprovalRequest {
  actionRequests: Action[]
  reviewConfigs: object[]
}
export interface Decision {
  type: 'approve' | 'reject' | 'edit'
  editedAction?: { name: string; args: Record<string, any> }
}

export interface StoredMessage {
  id: string
  sender: 'user' | 'assistant'
  message: string
  createdAt: string
  feedback?: { rating: string; feedback?: string }
  attachments: { attachment: { id: string; originalFileName: string; sizeBytes: number; mimeType: string } }[]
  metadata?: { groups?: Group[]; blocks?: object[] }
}
export interface Group {
  steps: object[]
  final?:
    | { type: 'text'; text: string }
    | { type: 'approval_request'; request: ApprovalRequest; decisions: Decision[] }
}

export interface Conversation {
  id: string
  name: string
  updatedAt: number
  agentId: string
  projectId?: string
  isPinned: boolean
  /** Oldest first. */
  messages: StoredMessage[]
  /** Files that the assistant has written, by path, with the newest version last. */
  files: Map<string, { id: string; version: number; createdAt: string; content: string }[]>
}

export interface Attachment {
  id: string
  conversationId: string
  name: string
  mimeType: string
  size: number
  /** Id of the stored upload. A seeded document has `media` instead. */
  uploadId?: string
  media?: string
  sentAt: string
  uploadedAt: number
}

export interface Agent {
  id: string
  name: string
  description: string
  icon: string
  isDefaultChatbot: boolean
  hasWebSearch: boolean
  topics: string[]
}
