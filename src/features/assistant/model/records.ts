import type { ProjectRole, ProjectVisibility } from '@/foundation/constants/AppConstants'

export type { Page, Pagination } from '@/foundation/http/assistant/calls'

/** Records as the assistant's back end sends them. The store keeps them as plain data. */

export interface AgentSummary {
  id: string
  name: string
  description?: string
  icon?: string
  isDefaultChatbot?: boolean
}

export interface PromptGallery {
  id: string
  icon?: string
  isActive: boolean
  isDeleted: boolean
  promptTranslations: { language: string; name: string; content: string }[]
}
export interface PromptTopic {
  id: string | null
  icon?: string
  topicTranslations: { language: string; name: string }[]
  promptGalleries?: PromptGallery[]
}
export interface SourceConfig {
  sourceDefinition?: { code?: string }
  isEnabled: boolean
}
export interface AgentInfo {
  id: string
  name: string
  description?: string
  icon?: string
  promptTopics?: PromptTopic[]
  sourceConfigs?: SourceConfig[]
}

export interface McpConnection {
  id: string
  code: string
  name: string
  description?: string
  icon?: string
  status: 'CONNECTED' | 'NOT_CONNECTED' | 'ERROR' | 'EXPIRED'
  isEnabled: boolean
}
export type McpConnectResult =
  { status: 'authRequired'; authorizationUrl: string } | { status: 'connected' } | { status: 'failed' }

export interface ConversationSummary {
  id: string
  name: string
  createdAt?: string
  updatedAt?: string
}
export interface ConversationAttachment {
  id: string
  originalFileName: string
  mimeType: string
  sizeBytes: number
  sentAt: string
}

/** A file attached to the next question. It is uploading until it has an `uploadedId` or has failed. */
export interface PendingAttachment {
  id: string
  localUri: string
  fileName: string
  sizeBytes: number
  mimeType: string
  uploadedId?: string
  failed: boolean
}
/** A file on the device, as the pickers return it. */
export interface PickedFile {
  uri: string
  name: string
  type: string
  size: number
}

export interface ProjectSummary {
  id: string
  name: string
  description?: string | null
  role?: ProjectRole
  updatedAt?: string
  instructions?: string | null
  agentId?: string | null
}
export interface ProjectListFilter {
  search?: string
  scope?: string
}
export interface ProjectMember {
  domain: string
  role: ProjectRole
}
export interface ProjectAccess {
  members: ProjectMember[]
  visibility?: ProjectVisibility | null
  orgRole?: ProjectRole | null
}
/** Without a visibility the project becomes private. */
export type ProjectAccessBody =
  | { visibility: 'ORG'; role: ProjectRole }
  | { visibility: 'SPECIFIC'; members: ProjectMember[] }
  | { visibility?: undefined }
/** The new access, or a function that builds it from the current members without the owner. */
export type ProjectAccessChange = ProjectAccessBody | ((members: ProjectMember[]) => ProjectAccessBody)
export interface ProjectInviteLink {
  token: string
  role: ProjectRole
}
export interface ProjectDocument {
  id: string
  name: string
  size: number
  createdAt: string
  status?: string
  folderId?: string | null
  uploadedBy?: string
}
export interface ProjectCapacity {
  usedFiles: number
  maxFiles: number
  usedBytes: number
}
export interface ProjectDocuments {
  documents: ProjectDocument[]
  capacity: ProjectCapacity
}
export interface ProjectFolder {
  id: string
  name: string
  documentCount?: number
}
export interface ProjectFolders {
  folders: ProjectFolder[]
  unfiledCount: number
}
export interface UploadingProjectDocument {
  localUri: string
  fileName: string
  sizeBytes: number
  mimeType: string
  failed: boolean
  folderId?: string
  /** The upload is complete, but no loaded list contains the file yet. */
  isSaved?: boolean
}
export interface ProjectMemory {
  summary?: string | null
  updatedAt?: string | null
}
export interface ProjectMemoryVersion {
  id: string
  input: string
  createdAt: string
}

export type Rating = 'LIKE' | 'DISLIKE'
export interface AnswerFeedback {
  /** The id of the answer. */
  id: string
  rating: Rating
  feedback?: string
}
