import { flow, toGenerator } from 'mobx-state-tree'
import { ProjectRole } from '@/foundation/constants/AppConstants'
import { showSnackBar } from '@/overlays/hosts/calls'
import { AiChatbotServices } from '../services/AiChatbotServices'
import { type AssistantStateInstance, closedProject, PROJECT_FLAGS } from './assistantState'
import { changed, putBack, without, withPage } from './pagedRecords'
import type {
  PickedFile,
  ProjectAccess,
  ProjectAccessChange,
  ProjectDocument,
  ProjectDocuments,
  ProjectFolders,
  ProjectMember,
  ProjectMemory,
} from './records'
import { serverOf, whileSignedIn } from './serverOf'

/** As the server takes them back. The owner always stays, and is never sent. */
const guestsOf = (members: ProjectMember[]) =>
  members.filter(({ role }) => role !== ProjectRole.Owner).map(({ domain, role }) => ({ domain, role }))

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

  /** Counts what is asked about people and files: answers can overtake each other. */
  let asked = 0
  /** The question behind what stands here; answers to earlier ones come too late. */
  const taken = { access: 0, documents: 0, folders: 0 }
  const isNews = (part: keyof typeof taken, question: number) => {
    if (question < taken[part]) return false
    taken[part] = question
    return true
  }
  /** On their way out, or gone: no list that was read before brings them back. */
  const deletedDocuments = new Set<string>()

  /** Puts documents on the quota, or takes them off with -1; gives what really changed. */
  const count = (documents: ProjectDocument[], by: 1 | -1, most = { files: Infinity, bytes: Infinity }) => {
    const { projectDocumentsCapacity: held } = self
    if (!held) return { files: 0, bytes: 0 }
    const files = Math.min(documents.length, by < 0 ? held.usedFiles : most.files)
    const size = documents.reduce((sum, document) => sum + document.size, 0)
    const bytes = Math.min(size, by < 0 ? held.usedBytes : most.bytes)
    self.projectDocumentsCapacity = {
      ...held,
      usedFiles: held.usedFiles + by * files,
      usedBytes: held.usedBytes + by * bytes,
    }
    return { files, bytes }
  }
  /** The number beside the folder, or beside what lies in none. */
  const countIn = (folderId: string | null | undefined, by: 1 | -1) => {
    const folder = self.projectFolders.find(({ id }) => id === folderId)
    const changedCount = (held = 0) => Math.max(0, held + by)
    if (!folder) self.projectUnfiledCount = changedCount(self.projectUnfiledCount)
    else {
      const documentCount = changedCount(folder.documentCount)
      self.projectFolders = changed(self.projectFolders, folder.id, { documentCount })
    }
  }

  const takeAccess = ({ members, visibility, orgRole }: ProjectAccess, question: number) => {
    if (!isNews('access', question)) return
    self.projectMembers = members
    self.projectVisibility = visibility ?? undefined
    self.projectOrgRole = orgRole ?? undefined
  }
  const takeDocuments = ({ documents, capacity }: ProjectDocuments, question: number) => {
    if (!isNews('documents', question)) return
    const isDeleted = ({ id }: ProjectDocument) => deletedDocuments.has(id)
    self.projectDocuments = documents.filter((document) => !isDeleted(document))
    self.projectDocumentsCapacity = capacity
    count(documents.filter(isDeleted), -1)
    self.uploadingProjectDocuments = self.uploadingProjectDocuments.filter(
      ({ savedAt }) => savedAt === undefined || savedAt >= question,
    )
  }
  const takeFolders = ({ folders, unfiledCount }: ProjectFolders, question: number) => {
    if (!isNews('folders', question)) return
    self.projectFolders = folders
    self.projectUnfiledCount = unfiledCount
  }
  const takeMemory = ({ summary, updatedAt }: ProjectMemory) => {
    self.projectMemorySummary = summary ?? undefined
    self.projectMemoryUpdatedAt = updatedAt ?? undefined
  }

  /** Documents and folders as they are after an edit. */
  function* refreshFiles(projectId: string) {
    const question = ++asked
    const requests = [
      AiChatbotServices.getProjectDocuments(projectId),
      AiChatbotServices.getProjectFolders(projectId),
    ] as const
    const [documents, folders] = yield* toGenerator(whileSignedIn(self, Promise.allSettled(requests)))
    if (!isOpen(projectId)) return
    if (documents.status === 'fulfilled') takeDocuments(documents.value, question)
    if (folders.status === 'fulfilled') takeFolders(folders.value, question)
  }
  function* refreshFolders(projectId: string) {
    const question = ++asked
    try {
      const folders = yield* server('getProjectFolders', projectId)
      if (isOpen(projectId)) takeFolders(folders, question)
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
        const accessQuestion = ++asked
        const access = yield* server('getProjectMembers', projectId)
        const documentsQuestion = ++asked
        const documents = yield* server('getProjectDocuments', projectId)
        if (isOpen(projectId)) {
          self.projectDetail = project
          takeAccess(access, accessQuestion)
          takeDocuments(documents, documentsQuestion)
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

    /**
     * One change after the other. What is made from the members begins with those that the server has by then: it takes
     * whole lists, and one from before would bring back who was removed and throw out who has joined since.
     */
    updateProjectAccess: flow(function* (projectId: string, change: ProjectAccessChange) {
      openIfNone(projectId)
      const lower = self.raise('isUpdatingProjectAccess')
      const earlier = self.projectAccessChanges.get(projectId)
      let end = () => {}
      const ended = new Promise<void>((resolve) => {
        end = resolve
      })
      self.projectAccessChanges.set(projectId, ended)
      try {
        if (earlier) yield* toGenerator(whileSignedIn(self, earlier))
        const body =
          typeof change === 'function'
            ? change(guestsOf((yield* server('getProjectMembers', projectId)).members))
            : change
        const access = yield* server('updateProjectAccess', projectId, body)
        // Newer than whatever was asked while the change was on its way.
        if (isOpen(projectId)) takeAccess(access, ++asked)
      } finally {
        end()
        if (self.projectAccessChanges.get(projectId) === ended) self.projectAccessChanges.delete(projectId)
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
      // The row stands for the file until a list that was read from now on holds it.
      const savedAt = asked
      uploads((list) =>
        list.map((each) => (each.localUri === uri ? { ...each, failed: false, savedAt } : each)),
      )
      yield* refreshFiles(projectId)
    }),

    deleteProjectDocument: flow(function* (projectId: string, documentId: string) {
      const before = self.projectDocuments
      const document = isOpen(projectId) ? before.find(({ id }) => id === documentId) : undefined
      const freed = document && count([document], -1)
      const askedBefore = asked
      deletedDocuments.add(documentId)
      if (document) {
        self.projectDocuments = without(before, documentId)
        countIn(document.folderId, -1)
      }
      try {
        yield* server('deleteProjectDocuments', projectId, [documentId])
      } catch {
        deletedDocuments.delete(documentId)
        if (document && isOpen(projectId)) {
          self.projectDocuments = putBack(self.projectDocuments, document, before)
          count([document], 1, freed)
          if (asked === askedBefore) countIn(document.folderId, 1)
        }
        showSnackBar({ message: 'Failed to delete file. Please try again.' })
      }
      // Folders that were read meanwhile may or may not have counted the file.
      if (asked !== askedBefore && isOpen(projectId)) yield* refreshFolders(projectId)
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
