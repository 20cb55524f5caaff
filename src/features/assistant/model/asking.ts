import { types } from 'mobx-state-tree'
import { Load } from '@/foundation/state/Load'
import { withPage } from './pagedRecords'
import type { Page } from './records'

const newLoads = () => ({
  defaultAgents: new Load(),
  agents: new Load(),
  /** Prompts and sources of the selected agent. */
  agentInfo: new Load(),
  mcpConnections: new Load(),
  /** The latest messages of the conversation on screen. */
  conversation: new Load(),
  conversations: new Load(),
  pinnedConversations: new Load(),
  artifacts: new Load(),
  projects: new Load(),
  pinnedProjects: new Load(),
  /** The open project with its members and files. */
  project: new Load(),
  projectDocuments: new Load(),
  projectFolders: new Load(),
  projectConversations: new Load(),
  projectMemory: new Load(),
  projectMemoryVersions: new Load(),
})

/** Lists that are loaded page by page. Each has a `…Pagination` and a `…Page` field in the store. */
type PagedList = 'agents' | 'artifacts' | 'conversations' | 'projects' | 'projectConversations'
type Listed = { id: string }

/** Call after a change. Repeats a request in flight, whose response may not include the change. */
export const askAnew = (load: Load) => {
  if (load.isAsking) void load.refresh()
}

/** The state of the store's requests. */
export const Asking = types
  .model({})
  .volatile(() => ({ loads: newLoads() }))
  .views((self) => ({
    /** Also true before the default agents have been requested. */
    get isLoadingDefaultAgents() {
      return self.loads.defaultAgents.isWaiting || self.loads.defaultAgents.isAsking
    },
    get isLoadingMcpConnections() {
      return self.loads.mcpConnections.isAsking
    },
    get isLoadingConversations() {
      return self.loads.conversations.isAsking
    },
    get isLoadingPinnedConversations() {
      return self.loads.pinnedConversations.isAsking
    },
    get isLoadingArtifacts() {
      return self.loads.artifacts.isAsking
    },
    get isLoadingProjects() {
      return self.loads.projects.isAsking
    },
    get isLoadingPinnedProjectIds() {
      return self.loads.pinnedProjects.isAsking
    },
    get isLoadingProjectDetail() {
      return self.loads.project.isAsking
    },
    get isLoadingProjectFiles() {
      return self.loads.projectFolders.isAsking
    },
    get isLoadingProjectConversations() {
      return self.loads.projectConversations.isAsking
    },
    get isLoadingProjectMemory() {
      return self.loads.projectMemory.isAsking
    },
    get isLoadingProjectMemoryVersions() {
      return self.loads.projectMemoryVersions.isAsking
    },
  }))
  .actions(() => ({
    /** Changes the state from outside of an action, such as when a response arrives. */
    write(change: () => void) {
      change()
    },
  }))
  .actions((self) => ({
    /** Never rejects. */
    ask<Answer>(load: Load, find: () => Promise<Answer>, take: (answer: Answer) => void) {
      return load.ask(find, (answer) => self.write(() => take(answer)))
    },
  }))
  .actions((self) => ({
    /** Page 1 replaces the list, later pages are appended. Calls are ignored while a page is loading. */
    async askPage<Item extends Listed>(
      list: PagedList,
      page: number,
      find: () => Promise<Page<Item>>,
      then?: (items: Item[]) => void,
    ) {
      const load = self.loads[list]
      if (load.isAsking) return
      await self.ask(load, find, ({ items, pagination }) => {
        const held = (self as unknown as Record<PagedList, Listed[]>)[list]
        Object.assign(self, {
          [list]: withPage(held, page, items),
          // An empty page is the last one, whatever the server reports.
          [`${list}Pagination`]: items.length ? pagination : { ...pagination, hasNextPage: false },
          [`${list}Page`]: page,
        })
        then?.(items)
      })
    },
  }))
