import { flow, toGenerator } from 'mobx-state-tree'
import { isSentSince } from '@/foundation/helpers/isSentSince'
import { isRefused } from '@/foundation/http/isRefused'
import { showSnackBar } from '@/overlays/hosts/calls'
import { AiChatbotServices } from '../../services/AiChatbotServices'
import { decodedName } from '../../services/decodedName'
import { askAnew } from '../asking'
import type { AssistantStateInstance } from '../assistantState'
import { changed, putBack, without } from '../pagedRecords'
import type { PickedFile } from '../records'
import { server } from '../server'

/**
 * The actions for the files and folders of the open project. Only a failed change shows an error, not a
 * failed reload after it.
 */
export const projectFileActions = (self: AssistantStateInstance) => {
  const isOpen = (projectId: string) => self.openProjectId === projectId

  const readFolders = async (projectId: string) => {
    if (!isOpen(projectId)) return
    const find = () => AiChatbotServices.getProjectFolders(projectId)
    await self.ask(self.loads.projectFolders, find, ({ folders, unfiledCount }) => {
      self.projectFolders = folders
      self.projectUnfiledCount = unfiledCount
    })
  }
  /** Reloads documents and folders after a change. */
  const readFiles = async (projectId: string) => {
    if (!isOpen(projectId)) return
    const find = () => AiChatbotServices.getProjectDocuments(projectId)
    askAnew(self.loads.project)
    await Promise.all([
      self.ask(self.loads.projectDocuments, find, self.takeProjectDocuments),
      readFolders(projectId),
    ])
  }

  /** Tells whether a file has reached the server although the response to the upload was lost. */
  function* hasArrived(projectId: string, { name, size }: PickedFile, since: number) {
    const known = new Set(self.projectDocuments.map(({ id }) => id))
    try {
      const { documents } = yield* server(AiChatbotServices.getProjectDocuments(projectId))
      return documents.some(
        (each) =>
          !known.has(each.id) &&
          decodedName(each.name) === name &&
          each.size === size &&
          isSentSince(each.createdAt, since),
      )
    } catch {
      return false
    }
  }

  /** Changes the number of files in a folder, or of files without a folder. */
  const countIn = (folderId: string | null | undefined, by: 1 | -1) => {
    const folder = self.projectFolders.find(({ id }) => id === folderId)
    const changedCount = (held = 0) => Math.max(0, held + by)
    if (!folder) self.projectUnfiledCount = changedCount(self.projectUnfiledCount)
    else {
      const documentCount = changedCount(folder.documentCount)
      self.projectFolders = changed(self.projectFolders, folder.id, { documentCount })
    }
  }

  return {
    async loadProjectFolders(projectId: string) {
      self.openProject(projectId)
      await readFolders(projectId)
    },

    uploadProjectDocument: flow(function* (projectId: string, file: PickedFile, folderId?: string | null) {
      const { uri, name, type, size } = file
      const since = Date.now()
      self.openProjectIfNone(projectId)
      const uploads = (change: (list: typeof self.uploadingProjectDocuments) => typeof list) => {
        if (isOpen(projectId)) self.uploadingProjectDocuments = change(self.uploadingProjectDocuments)
      }
      const mark = (fields: { failed: boolean; isSaved?: boolean }) =>
        uploads((list) => list.map((each) => (each.localUri === uri ? { ...each, ...fields } : each)))
      const upload = { localUri: uri, fileName: name, sizeBytes: size, mimeType: type }
      uploads((list) => [...list, { ...upload, failed: false, folderId: folderId ?? undefined }])
      try {
        yield* server(AiChatbotServices.uploadProjectDocument(projectId, { uri, name, type }, folderId))
      } catch (error) {
        if (isRefused(error) || !(yield* hasArrived(projectId, file, since))) {
          mark({ failed: true })
          showSnackBar({ message: 'Failed to upload file. Please try again.' })
          return
        }
      }
      // The row of the upload stays until a loaded list contains the file.
      mark({ failed: false, isSaved: true })
      yield* toGenerator(readFiles(projectId))
    }),

    deleteProjectDocument: flow(function* (projectId: string, documentId: string) {
      const before = self.projectDocuments
      const document = isOpen(projectId) ? before.find(({ id }) => id === documentId) : undefined
      const freed = document && self.countProjectDocuments([document], -1)
      self.deletedProjectDocuments.add(documentId)
      if (document) {
        self.projectDocuments = without(before, documentId)
        countIn(document.folderId, -1)
      }
      const { projectFolders } = self
      // Folders loaded meanwhile may or may not have counted the file.
      const isSure = () => self.projectFolders === projectFolders && !self.isLoadingProjectFiles
      try {
        yield* server(AiChatbotServices.deleteProjectDocuments(projectId, [documentId]))
        if (isSure()) return
      } catch {
        self.deletedProjectDocuments.delete(documentId)
        showSnackBar({ message: 'Failed to delete file. Please try again.' })
        if (document && isOpen(projectId)) {
          self.projectDocuments = putBack(self.projectDocuments, document, before)
          self.countProjectDocuments([document], 1, freed)
          if (isSure()) return countIn(document.folderId, 1)
        }
      }
      yield* toGenerator(readFolders(projectId))
    }),

    /** Rejects if the request fails. */
    createProjectFolder: flow(function* (projectId: string, name: string) {
      self.openProjectIfNone(projectId)
      yield* server(AiChatbotServices.createProjectFolder(projectId, name))
      yield* toGenerator(readFolders(projectId))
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
        yield* server(AiChatbotServices.updateProjectFolder(projectId, folderId, name))
      } catch {
        const current = self.projectFolders.find(({ id }) => id === folderId)?.name
        // Do not overwrite a newer name.
        if (former !== undefined && current === name) rename(former)
        showSnackBar({ message: 'Failed to rename folder. Please try again.' })
      }
    }),

    deleteProjectFolder: flow(function* (projectId: string, folderId: string) {
      const before = self.projectFolders
      const folder = isOpen(projectId) ? before.find(({ id }) => id === folderId) : undefined
      if (folder) self.projectFolders = without(before, folderId)
      try {
        yield* server(AiChatbotServices.deleteProjectFolder(projectId, folderId))
      } catch {
        if (folder && isOpen(projectId)) self.projectFolders = putBack(self.projectFolders, folder, before)
        showSnackBar({ message: 'Failed to delete folder. Please try again.' })
        return
      }
      yield* toGenerator(readFiles(projectId))
    }),
  }
}
