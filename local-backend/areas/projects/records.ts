export type Role = 'OWNER' | 'EDITOR' | 'VIEWER'
export interface ProjectFile {
  id: string
  name: string
  size: number
  createdAt: string
  status: string
  folderId: string | null
  uploadedBy: string
}
interface Memory {
  versions: { id: string; input: string; createdAt: string }[]
}
export interface Project {
  id: string
  name: string
  description: string
  instructions: string
  agentId: string
  updatedAt: number
  members: { domain: string; role: Role }[]
  visibility: 'PRIVATE' | 'ORG' | 'SPECIFIC'
  orgRole: Role | null
  invite: { token: string; role: Role } | null
  files: ProjectFile[]
  /** Overrides `MAX_FILES`. */
  maxFiles?: number
  folders: { id: string; name: string }[]
  /** Each member's own memory, by user id. */
  memories: Map<string, Memory>
}

/** The default limit for the files of a project. */
export const MAX_FILES = 20
