import type { ProjectRole, ProjectVisibility } from '@/foundation/constants/AppConstants'
import { decodedName } from '../../services/decodedName'
import { Asking } from '../asking'
import type {
  ConversationSummary,
  Pagination,
  ProjectAccess,
  ProjectCapacity,
  ProjectDocument,
  ProjectDocuments,
  ProjectFolder,
  ProjectMember,
  ProjectMemoryVersion,
  ProjectSummary,
  UploadingProjectDocument,
} from '../records'

const none = undefined

const closedProject = () => ({
  projectDetail: none as ProjectSummary | undefined,
  projectMembers: [] as ProjectMember[],
  projectVisibility: none as ProjectVisibility | undefined,
  /** The role of all employees, if the whole organisation has access. */
  projectOrgRole: none as ProjectRole | undefined,
  projectDocuments: [] as ProjectDocument[],
  projectDocumentsCapacity: none as ProjectCapacity | undefined,
  projectFolders: [] as ProjectFolder[],
  projectUnfiledCount: 0,
  uploadingProjectDocuments: [] as UploadingProjectDocument[],
  projectConversations: [] as ConversationSummary[],
  projectConversationsPagination: none as Pagination | undefined,
  projectConversationsPage: 1,
  projectMemorySummary: none as string | undefined,
  projectMemoryUpdatedAt: none as string | undefined,
  isUpdatingProjectMemory: false,
  projectMemoryVersions: [] as ProjectMemoryVersion[],
  openProjectId: none as string | undefined,
})

/** The data of the open project. Responses for other projects are ignored. */
export const OpenProject = Asking.volatile(closedProject)
  .volatile(() => ({
    /** Documents that are deleted or being deleted. Older responses must not bring them back. */
    deletedProjectDocuments: new Set<string>(),
  }))
  .actions((self) => ({
    clearProjectDetail() {
      Object.assign(self, closedProject())
      const { loads } = self
      for (const load of [
        loads.project,
        loads.projectDocuments,
        loads.projectFolders,
        loads.projectConversations,
        loads.projectMemory,
        loads.projectMemoryVersions,
      ]) {
        load.forget()
      }
    },
  }))
  .actions((self) => ({
    openProject(projectId: string) {
      if (self.openProjectId === projectId) return
      self.clearProjectDetail()
      self.openProjectId = projectId
    },
    /**
     * Adds documents to the used quota, or subtracts them with -1, but not below 0. Returns the actual
     * change. To undo a subtraction, pass its result as `most`.
     */
    countProjectDocuments(
      documents: ProjectDocument[],
      by: 1 | -1,
      most = { files: Infinity, bytes: Infinity },
    ) {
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
    },
  }))
  .actions((self) => ({
    /** Opens the project if none is open, so that a change to it can be shown. */
    openProjectIfNone(projectId: string) {
      if (!self.openProjectId) self.openProject(projectId)
    },
    takeProjectAccess({ members, visibility, orgRole }: ProjectAccess) {
      self.projectMembers = members
      self.projectVisibility = visibility ?? undefined
      self.projectOrgRole = orgRole ?? undefined
    },
    /**
     * Takes a loaded list. It contains all saved uploads, because each upload requests the list again and
     * older responses are ignored.
     */
    takeProjectDocuments({ documents, capacity }: ProjectDocuments) {
      const isDeleted = ({ id }: ProjectDocument) => self.deletedProjectDocuments.has(id)
      self.projectDocuments = documents
        .filter((document) => !isDeleted(document))
        .map((document) => ({ ...document, name: decodedName(document.name) }))
      self.projectDocumentsCapacity = capacity
      self.countProjectDocuments(documents.filter(isDeleted), -1)
      self.uploadingProjectDocuments = self.uploadingProjectDocuments.filter(({ isSaved }) => !isSaved)
    },
  }))
