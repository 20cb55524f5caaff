import { flow, toGenerator } from 'mobx-state-tree'
import { showSnackBar } from '@/overlays/hosts/calls'
import { AiChatbotServices } from '../services/AiChatbotServices'
import { type AssistantStateInstance, closedProject, PROJECT_FLAGS } from './assistantState'
import { changed, putBack, without, withPage } from './pagedRecords'
import type {
  PickedFile,
  ProjectAccess,
  ProjectAccessBody,
  ProjectDocuments,
  ProjectFolders,
  ProjectMemory,
} from './records'
import { serverOf, whileSignedIn } from './serverOf'

/**
 * The one project that is open: its people, files, chats and memory. Whatever comes back about another project is
 * dropped. An edit has failed only when its own request has; what is read after it may fail without a word.
 */
export const openProjectActions = (self: AssistantStateInstance) => {
  const server = serverOf(self)
  const isOpen = (projectId: string) => self.openProjectId === projectId

  const close = () => {
    Object.assign(self, closedProject())
  }
  const open = (projectId: string) => {
    if (isOpen(projectId)) return
    close()
    self.lower(...PROJECT_FLAGS)
    self.openProjectId = projectId
  }
  /** An edit of a project that was never loaded opens it; one of another project changes nothing here. */
  const openIfNone = (projectId: string) => {
    if (!self.openProjectId) open(projectId)
  }

  const takeAccess = ({ members, visibility, orgRole }: ProjectAccess) => {
    self.projectMembers = members
    self.projectVisibility = visibility ?? undefined
    self.projectOrgRole = orgRole ?? undefined
  }
  const takeDocuments = ({ documents, capacity }: ProjectDocuments) => {
    self.projectDocuments = documents
    self.projectDocumentsCapacity = capacity
  }
  const takeFolders = ({ folders, unfiledCount }: ProjectFolders) => {
    self.projectFolders = folders
    self.projectUnfiledCount = unfiledCount
  }
  const takeMemory = ({ summary, updatedAt }: ProjectMemory) => {
    self.projectMemorySummary = summary ?? undefined
    self.projectMemoryUpdatedAt = updatedAt ?? undefined
  }

  /** Documents and folders as they are after an edit. */
  function* refreshFiles(projectId: string) {
    const requests = [
      AiChatbotServices.getProjectDocuments(projectId),
      AiChatbotServices.getProjectFolders(projectId),
    ] as const
    const [documents, folders] = yield* toGenerator(whileSignedIn(self, Promise.allSettled(requests)))
    if (!isOpen(projectId)) return
    if (documents.status === 'fulfilled') takeDocuments(documents.value)
    if (folders.status === 'fulfilled') takeFolders(folders.value)
  }
  function* refreshFolders(projectId: string) {
    try {
      const folders = yield* server('getProjectFolders', projectId)
      if (isOpen(projectId)) takeFolders(folders)
    } catch {}
  }
  function* refreshMemory(projectId: string) {
    try {
      const memory = yield* server('getProjectMemory', projectId)
      if (isOpen(projectId)) takeMemory(memory)
    } catch {}
  }
  function* refreshMemoryVersions(projectId: string) {
    try {
      const versions = yield* server('getProjectMemoryVersions', projectId)
      if (isOpen(projectId)) self.projectMemoryVersions = [...versions]
    } catch {}
  }

  return {
    clearProjectDetail: close,

    loadProjectDetail: flow(function* (projectId: string) {
      open(projectId)
      const lower = self.raise('isLoadingProjectDetail')
      try {
        const project = yield* server('getProjectDetail', projectId)
        const access = yield* server('getProjectMembers', projectId)
        const documents = yield* server('getProjectDocuments', projectId)
        if (isOpen(projectId)) {
          self.projectDetail = project
          takeAccess(access)
          takeDocuments(documents)
        }
      } catch {}
      lower()
    }),

    loadProjectFolders: flow(function* (projectId: string) {
      open(projectId)
      const lower = self.raise('isLoadingProjectFiles')
      yield* refreshFolders(projectId)
      lower()
    }),

    loadProjectConversations: flow(function* (projectId: string, page = 1) {
      open(projectId)
      if (self.isLoadingProjectConversations) return
      const lower = self.raise('isLoadingProjectConversations')
      try {
        const { items, pagination } = yield* server('getProjectConversations', projectId, page)
        if (isOpen(projectId)) {
          self.projectConversations = withPage(self.projectConversations, page, items)
          self.projectConversationsPagination = pagination
          self.projectConversationsPage = page
        }
      } catch {}
      lower()
    }),

    loadProjectMemory: flow(function* (projectId: string) {
      open(projectId)
      const lower = self.raise('isLoadingProjectMemory')
      yield* refreshMemory(projectId)
      lower()
    }),

    loadProjectMemoryVersions: flow(function* (projectId: string) {
      open(projectId)
      if (self.isLoadingProjectMemoryVersions) return
      const lower = self.raise('isLoadingProjectMemoryVersions')
      yield* refreshMemoryVersions(projectId)
      lower()
    }),

    updateProjectAccess: flow(function* (projectId: string, body: ProjectAccessBody) {
      openIfNone(projectId)
      const lower = self.raise('isUpdatingProjectAccess')
      try {
        const access = yield* server('updateProjectAccess', projectId, body)
        if (isOpen(projectId)) takeAccess(access)
      } finally {
        lower()
      }
    }),

    updateProjectMemory: flow(function* (projectId: string, input: string) {
      openIfNone(projectId)
      const lower = self.raise('isUpdatingProjectMemory')
      try {
        yield* server('updateProjectMemory', projectId, input)
        yield* refreshMemory(projectId)
        yield* refreshMemoryVersions(projectId)
      } finally {
        lower()
      }
    }),

    /** The entry is gone at once, and back when it could not be deleted. */
    deleteProjectMemoryVersion: flow(function* (projectId: string, versionId: string) {
      const before = self.projectMemoryVersions
      const version = isOpen(projectId) ? before.find(({ id }) => id === versionId) : undefined
      if (version) self.projectMemoryVersions = without(before, versionId)
      try {
        yield* server('deleteProjectMemoryVersion', projectId, versionId)
      } catch {
        if (version && isOpen(projectId)) {
          self.projectMemoryVersions = putBack(self.projectMemoryVersions, version, before)
        }
        showSnackBar({ message: 'Failed to delete memory entry.' })
        return
      }
      yield* refreshMemory(projectId)
    }),

    deleteAllProjectMemory: flow(function* (projectId: string) {
      openIfNone(projectId)
      const { projectMemorySummary: summary, projectMemoryUpdatedAt: updatedAt } = self
      const versions = self.projectMemoryVersions
      if (isOpen(projectId)) {
        takeMemory({})
        self.projectMemoryVersions = []
      }
      try {
        yield* server('deleteAllProjectMemory', projectId)
      } catch {
        if (isOpen(projectId)) {
          if (!self.projectMemorySummary) takeMemory({ summary, updatedAt })
          self.projectMemoryVersions = withPage(self.projectMemoryVersions, 2, versions)
        }
        showSnackBar({ message: 'Failed to delete memory.' })
        return
      }
      yield* refreshMemory(projectId)
    }),

    uploadProjectDocument: flow(function* (
      projectId: string,
      { uri, name, type, size }: PickedFile,
      folderId?: string | null,
    ) {
      openIfNone(projectId)
      const uploads = (change: (list: typeof self.uploadingProjectDocuments) => typeof list) => {
        if (isOpen(projectId)) self.uploadingProjectDocuments = change(self.uploadingProjectDocuments)
      }
      const upload = { localUri: uri, fileName: name, sizeBytes: size, mimeType: type }
      uploads((list) => [...list, { ...upload, failed: false, folderId: folderId ?? undefined }])
      try {
        yield* server('uploadProjectDocument', projectId, { uri, name, type }, folderId)
      } catch {
        uploads((list) => list.map((each) => (each.localUri === uri ? { ...each, failed: true } : each)))
        showSnackBar({ message: 'Failed to upload file. Please try again.' })
        return
      }
      yield* refreshFiles(projectId)
      uploads((list) => list.filter(({ localUri }) => localUri !== uri))
    }),

    deleteProjectDocument: flow(function* (projectId: string, documentId: string) {
      const before = self.projectDocuments
      const document = isOpen(projectId) ? before.find(({ id }) => id === documentId) : undefined
      const { usedFiles = 0, usedBytes = 0 } = self.projectDocumentsCapacity ?? {}
      const freed = document && {
        files: Math.min(1, usedFiles),
        bytes: Math.min(document.size, usedBytes),
      }
      const free = (files: number, bytes: number) => {
        const { projectDocumentsCapacity: held } = self
        if (!held) return
        self.projectDocumentsCapacity = {
          ...held,
          usedFiles: held.usedFiles - files,
          usedBytes: held.usedBytes - bytes,
        }
      }
      if (document && freed) {
        self.projectDocuments = without(before, documentId)
        free(freed.files, freed.bytes)
      }
      try {
        yield* server('deleteProjectDocuments', projectId, [documentId])
      } catch {
        // A list that was read again meanwhile holds the document already, and counts it.
        const isMissing = isOpen(projectId) && !self.projectDocuments.some(({ id }) => id === documentId)
        if (document && freed && isMissing) {
          self.projectDocuments = putBack(self.projectDocuments, document, before)
          free(-freed.files, -freed.bytes)
        }
        showSnackBar({ message: 'Failed to delete file. Please try again.' })
      }
    }),

    /** Fails to whoever asked for it. */
    createProjectFolder: flow(function* (projectId: string, name: string) {
      openIfNone(projectId)
      yield* server('createProjectFolder', projectId, name)
      yield* refreshFolders(projectId)
    }),

    renameProjectFolder: flow(function* (projectId: string, folderId: string, name: string) {
      const former = isOpen(projectId)
        ? self.projectFolders.find(({ id }) => id === folderId)?.name
        : undefined
      const rename = (to: string) => {
        if (isOpen(projectId)) self.projectFolders = changed(self.projectFolders, folderId, { name: to })
      }
      rename(name)
      try {
        yield* server('updateProjectFolder', projectId, folderId, name)
      } catch {
        const current = self.projectFolders.find(({ id }) => id === folderId)?.name
        // Unless it has got yet another name since.
        if (former !== undefined && current === name) rename(former)
        showSnackBar({ message: 'Failed to rename folder. Please try again.' })
      }
    }),

    deleteProjectFolder: flow(function* (projectId: string, folderId: string) {
      const before = self.projectFolders
      const folder = isOpen(projectId) ? before.find(({ id }) => id === folderId) : undefined
      if (folder) self.projectFolders = without(before, folderId)
      try {
        yield* server('deleteProjectFolder', projectId, folderId)
      } catch {
        if (folder && isOpen(projectId)) self.projectFolders = putBack(self.projectFolders, folder, before)
        showSnackBar({ message: 'Failed to delete folder. Please try again.' })
        return
      }
      yield* refreshFiles(projectId)
    }),
  }
}
