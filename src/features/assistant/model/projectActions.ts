import { flow } from 'mobx-state-tree'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { ProjectCreation } from '../api/ProjectApi'
import { AiChatbotServices } from '../services/AiChatbotServices'
import { askAnew } from './asking'
import type { AssistantStateInstance } from './assistantState'
import { changed, wholePages, without } from './pagedRecords'
import type { ProjectListFilter, ProjectSummary } from './records'
import { server } from './server'

const PAGE_SIZE = 20

/**
 * The actions for the lists of artifacts and projects. A failed load leaves the lists unchanged. Creating,
 * changing and deleting reject if the request fails.
 */
export const projectActions = (self: AssistantStateInstance) => {
  const isPinned = (projectId: string) => self.pinnedProjectIds.includes(projectId)
  const unlistPinned = (projectId: string) => {
    self.pinnedProjectIds = self.pinnedProjectIds.filter((id) => id !== projectId)
    self.pinnedProjects = without(self.pinnedProjects, projectId)
  }
  const refreshDetail = (project: ProjectSummary, projectId: string) => {
    if (self.projectDetail?.id !== projectId) return
    self.projectDetail = { ...self.projectDetail, ...project }
    askAnew(self.loads.project)
  }

  return {
    loadArtifacts: (page = 1) =>
      self.askPage('artifacts', page, () => AiChatbotServices.getArtifacts(page, PAGE_SIZE)),

    deleteArtifact: flow(function* (artifactId: string) {
      yield* server(AiChatbotServices.deleteArtifact(artifactId))
      self.artifacts = without(self.artifacts, artifactId)
      self.artifactsPage = wholePages(self.artifacts, PAGE_SIZE)
      const { artifactsPagination: held } = self
      if (held) self.artifactsPagination = { ...held, total: Math.max(0, held.total - 1) }
    }),

    loadProjects: (page = 1, filter: ProjectListFilter = {}) =>
      self.askPage(
        'projects',
        page,
        () => AiChatbotServices.getProjects(page, PAGE_SIZE, filter),
        () => {
          self.projectsFilter = filter
        },
      ),

    /** Does not change the list, which is loaded again by the screen that shows it. */
    createProject: flow(function* (project: ProjectCreation) {
      const lower = self.raise('isCreatingProject')
      try {
        return yield* server(AiChatbotServices.createProject(project))
      } finally {
        lower()
      }
    }),

    updateProjectDetails: flow(function* (
      projectId: string,
      changes: { name: string; description?: string },
    ) {
      const project = yield* server(AiChatbotServices.updateProject(projectId, changes))
      const { name, description } = project
      refreshDetail(project, projectId)
      self.projects = changed(self.projects, projectId, { name, description })
      self.pinnedProjects = changed(self.pinnedProjects, projectId, { name, description })
      return project
    }),

    updateProjectInstructions: flow(function* (projectId: string, instructions: string) {
      const project = yield* server(AiChatbotServices.updateProject(projectId, { instructions }))
      refreshDetail(project, projectId)
      return project
    }),

    deleteProject: flow(function* (projectId: string) {
      yield* server(AiChatbotServices.deleteProject(projectId))
      self.projects = without(self.projects, projectId)
      self.projectsPage = wholePages(self.projects, PAGE_SIZE)
      unlistPinned(projectId)
      if (self.projectDetail?.id !== projectId) return
      self.projectDetail = undefined
      self.loads.project.forget()
    }),

    async loadPinnedProjectIds() {
      if (self.isLoadingPinnedProjectIds) return
      const find = () => AiChatbotServices.getPinnedProjects()
      await self.ask(self.loads.pinnedProjects, find, ({ items }) => {
        self.pinnedProjectIds = items.map(({ id }) => id)
        self.pinnedProjects = [...items]
      })
    },

    pinProject: flow(function* (projectId: string) {
      try {
        yield* server(AiChatbotServices.pinProject(projectId))
        askAnew(self.loads.pinnedProjects)
        if (!isPinned(projectId)) self.pinnedProjectIds = [projectId, ...self.pinnedProjectIds]
        const project = self.projects.find(({ id }) => id === projectId)
        if (project && !self.pinnedProjects.some(({ id }) => id === projectId)) {
          self.pinnedProjects = [project, ...self.pinnedProjects]
        }
        showSnackBar({ message: 'Project pinned' })
      } catch {
        showSnackBar({ message: 'Failed to pin project' })
      }
    }),

    unpinProject: flow(function* (projectId: string) {
      try {
        yield* server(AiChatbotServices.unpinProject(projectId))
        askAnew(self.loads.pinnedProjects)
        unlistPinned(projectId)
        showSnackBar({ message: 'Project unpinned' })
      } catch {
        showSnackBar({ message: 'Failed to unpin project' })
      }
    }),
  }
}
