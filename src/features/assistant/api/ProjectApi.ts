import type { ProjectRole } from '@/foundation/constants/AppConstants'
import { get, inner, patch, patchOnce, post, postAgain, put, remove } from '@/foundation/http/assistant/calls'
import { at } from '@/foundation/http/assistant/paths'
import { createForm } from '@/foundation/http/createForm'
import type { LocalFile } from '@/platform/files'
import type {
  ConversationSummary,
  Page,
  ProjectAccess,
  ProjectAccessBody,
  ProjectDocuments,
  ProjectFolders,
  ProjectInviteLink,
  ProjectListFilter,
  ProjectMemory,
  ProjectMemoryVersion,
  ProjectSummary,
} from '../model/records'
import { named, namedEach, namedPage } from './named'

const project = (projectId: string, ...more: string[]) => at('projects', projectId, ...more)

export type ProjectCreation = { name: string; description?: string; instructions?: string }
export type ProjectChanges = { name?: string; description?: string; instructions?: string }

/** The assistant's projects: conversations with instructions, files and a memory of their own. */
export const ProjectApi = {
  getProjects: (page = 1, size = 20, { search, scope }: ProjectListFilter = {}) =>
    namedPage(get<Page<ProjectSummary>>(at('projects'), { page, size, search: search || undefined, scope })),
  createProject: (body: ProjectCreation) => inner(post<ProjectSummary>(at('projects'), body)),
  getProjectDetail: async (projectId: string) => named(await inner(get<ProjectSummary>(project(projectId)))),
  updateProject: async (projectId: string, body: ProjectChanges) =>
    inner(patch<ProjectSummary>(project(projectId), body)),
  deleteProject: async (projectId: string) => remove(project(projectId)),
  pinProject: async (projectId: string) => postAgain(project(projectId, 'pin')),
  unpinProject: async (projectId: string) => remove(project(projectId, 'pin')),
  getPinnedProjects: (page = 1, size = 20) =>
    namedPage(get<Page<ProjectSummary>>(at('projects', 'pinned'), { page, size })),

  getProjectMembers: async (projectId: string) => {
    const access = await inner(get<ProjectAccess>(project(projectId, 'members')))
    return { ...access, members: access.members.filter(Boolean) }
  },
  updateProjectAccess: async (projectId: string, body: ProjectAccessBody) =>
    inner(put<ProjectAccess>(project(projectId, 'members'), body)),
  getProjectInviteLink: async (projectId: string) =>
    inner(get<ProjectInviteLink | null | undefined>(project(projectId, 'invite-link'))),
  createProjectInviteLink: async (projectId: string, role: ProjectRole) =>
    inner(post<ProjectInviteLink>(project(projectId, 'invite-link'), { role })),
  deleteProjectInviteLink: async (projectId: string) => remove(project(projectId, 'invite-link')),
  joinProjectByInvite: async (token: string) =>
    inner(postAgain<{ projectId: string }>(at('projects', 'invite', token))),

  getProjectMemory: async (projectId: string) => inner(get<ProjectMemory>(project(projectId, 'memory'))),
  updateProjectMemory: async (projectId: string, input: string) =>
    patchOnce(project(projectId, 'memory'), { input }),
  getProjectMemoryVersions: async (projectId: string) =>
    inner(get<ProjectMemoryVersion[]>(project(projectId, 'memory', 'versions'))),
  deleteProjectMemoryVersion: async (projectId: string, versionId: string) =>
    remove(project(projectId, 'memory', 'versions', versionId)),
  deleteAllProjectMemory: async (projectId: string) => remove(project(projectId, 'memory')),

  getProjectConversations: async (projectId: string, page = 1, size = 20) =>
    namedPage(get<Page<ConversationSummary>>(project(projectId, 'conversations'), { page, size })),
  createProjectConversation: async (projectId: string) =>
    post<{ id: string }>(project(projectId, 'conversations')),
  addConversationToProject: async (projectId: string, conversationId: string) =>
    patch(project(projectId, 'conversations', conversationId), {}),

  getProjectDocuments: async (projectId: string) => {
    const files = await inner(get<ProjectDocuments>(project(projectId, 'documents')))
    return { ...files, documents: namedEach(files.documents) }
  },
  uploadProjectDocument: async (projectId: string, file: LocalFile, folderId?: string | null) =>
    post(
      project(projectId, 'documents'),
      await createForm([
        ['files', file],
        ['folderId', folderId || undefined],
      ]),
    ),
  deleteProjectDocuments: async (projectId: string, documentIds: string[]) =>
    remove(project(projectId, 'documents'), { documentIds }),
  getProjectFolders: async (projectId: string) => {
    const answer = await inner(get<ProjectFolders>(project(projectId, 'folders')))
    return { ...answer, folders: namedEach(answer.folders) }
  },
  createProjectFolder: async (projectId: string, name: string) =>
    inner(post(project(projectId, 'folders'), { name })),
  updateProjectFolder: async (projectId: string, folderId: string, name: string) =>
    inner(patch(project(projectId, 'folders', folderId), { name })),
  deleteProjectFolder: async (projectId: string, folderId: string) =>
    inner(remove(project(projectId, 'folders', folderId))),
}
