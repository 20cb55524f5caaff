import { flow, toGenerator } from 'mobx-state-tree'
import { showSnackBar } from '@/overlays/hosts/calls'
import { AiChatbotServices } from '../../services/AiChatbotServices'
import type { AssistantStateInstance } from '../assistantState'
import { putBack, without, withPage } from '../pagedRecords'
import type { ProjectMemory } from '../records'
import { server } from '../server'

/** The actions for what the assistant remembers of the user's chats in the open project. */
export const projectMemoryActions = (self: AssistantStateInstance) => {
  const isOpen = (projectId: string) => self.openProjectId === projectId
  const takeMemory = ({ summary, updatedAt }: ProjectMemory) => {
    self.projectMemorySummary = summary ?? undefined
    self.projectMemoryUpdatedAt = updatedAt ?? undefined
  }
  const readMemory = async (projectId: string) => {
    if (!isOpen(projectId)) return
    await self.ask(self.loads.projectMemory, () => AiChatbotServices.getProjectMemory(projectId), takeMemory)
  }
  const readVersions = async (projectId: string) => {
    if (!isOpen(projectId)) return
    const find = () => AiChatbotServices.getProjectMemoryVersions(projectId)
    await self.ask(self.loads.projectMemoryVersions, find, (versions) => {
      self.projectMemoryVersions = [...versions]
    })
  }

  return {
    async loadProjectMemory(projectId: string) {
      self.openProject(projectId)
      await readMemory(projectId)
    },

    async loadProjectMemoryVersions(projectId: string) {
      self.openProject(projectId)
      if (!self.isLoadingProjectMemoryVersions) await readVersions(projectId)
    },

    updateProjectMemory: flow(function* (projectId: string, input: string) {
      self.openProjectIfNone(projectId)
      if (isOpen(projectId)) self.isUpdatingProjectMemory = true
      try {
        yield* server(AiChatbotServices.updateProjectMemory(projectId, input))
        yield* toGenerator(readMemory(projectId))
        yield* toGenerator(readVersions(projectId))
      } finally {
        if (isOpen(projectId)) self.isUpdatingProjectMemory = false
      }
    }),

    /** Removes the entry before the server responds, and restores it after a failure. */
    deleteProjectMemoryVersion: flow(function* (projectId: string, versionId: string) {
      const before = self.projectMemoryVersions
      const version = isOpen(projectId) ? before.find(({ id }) => id === versionId) : undefined
      if (version) {
        self.loads.projectMemoryVersions.settle()
        self.projectMemoryVersions = without(before, versionId)
      }
      try {
        yield* server(AiChatbotServices.deleteProjectMemoryVersion(projectId, versionId))
      } catch {
        if (version && isOpen(projectId)) {
          self.projectMemoryVersions = putBack(self.projectMemoryVersions, version, before)
        }
        showSnackBar({ message: 'Failed to delete memory entry.' })
        return
      }
      yield* toGenerator(readMemory(projectId))
    }),

    deleteAllProjectMemory: flow(function* (projectId: string) {
      self.openProjectIfNone(projectId)
      const { projectMemorySummary: summary, projectMemoryUpdatedAt: updatedAt } = self
      const versions = self.projectMemoryVersions
      if (isOpen(projectId)) {
        self.loads.projectMemoryVersions.settle()
        if (self.loads.projectMemory.isLoaded) self.loads.projectMemory.settle()
        takeMemory({})
        self.projectMemoryVersions = []
      }
      try {
        yield* server(AiChatbotServices.deleteAllProjectMemory(projectId))
      } catch {
        if (isOpen(projectId)) {
          if (!self.projectMemorySummary) takeMemory({ summary, updatedAt })
          self.projectMemoryVersions = withPage(self.projectMemoryVersions, 2, versions)
        }
        showSnackBar({ message: 'Failed to delete memory.' })
        // The server may have deleted the restored entries, although the response was lost.
        yield* toGenerator(readVersions(projectId))
      }
      yield* toGenerator(readMemory(projectId))
    }),
  }
}
