import { flow, toGenerator } from 'mobx-state-tree'
import { whileSignedIn } from '@/foundation/state/session'
import { AiChatbotServices } from '../services/AiChatbotServices'
import { askAnew } from './asking'
import type { AssistantStateInstance } from './assistantState'
import type { McpConnection, McpConnectResult } from './records'
import { server } from './server'

/** The name of an agent that cannot be found. */
const UNKNOWN_AGENT = 'Agent'

/**
 * The actions for the selected agent, its prompts and sources, and the connectors. A list that fails to load
 * keeps its former data.
 */
export const agentActions = (self: AssistantStateInstance) => {
  const selectDefaultAgent = () => {
    self.selectedAgent =
      self.defaultAgents.find(({ isDefaultChatbot }) => isDefaultChatbot) ?? self.defaultAgents[0]
  }
  const changeConnection = (code: string, fields: Partial<McpConnection>) => {
    self.mcpConnections = self.mcpConnections.map((each) =>
      each.code === code ? { ...each, ...fields } : each,
    )
  }

  /**
   * Applies a change that the server has confirmed. A list request in flight may not include the change, so
   * it is repeated.
   */
  const confirmConnection = (code: string, fields: Partial<McpConnection>) => {
    changeConnection(code, fields)
    askAnew(self.loads.mcpConnections)
  }

  const loadAgents = (page = 1) => self.askPage('agents', page, () => AiChatbotServices.getAgentList(page))

  return {
    loadDefaultAgents: () =>
      self.ask(self.loads.defaultAgents, AiChatbotServices.getDefaultAgents, (agents) => {
        self.defaultAgents = [...agents]
        if (!self.preferredAgentId) selectDefaultAgent()
      }),

    loadAgents,

    /** Loads the next page, one at a time. After a failure the same page is requested again. */
    async loadMoreAgents() {
      if (self.agentsPagination?.hasNextPage) await loadAgents(self.agentsPage + 1)
    },

    /** Loads the prompts and knowledge sources of the selected agent. */
    loadAgentBasicInfo: (agentId: string) =>
      self.ask(
        self.loads.agentInfo,
        () => AiChatbotServices.getAgentBasicInfo(agentId),
        (info) => {
          if (!info || (self.selectedAgent && self.selectedAgent.id !== agentId)) return
          self.promptTopics = (info.promptTopics ?? []).filter(Boolean).map((topic) => ({
            ...topic,
            promptGalleries: topic.promptGalleries?.filter(Boolean),
          }))
          self.promptGalleries = self.promptTopics
            .flatMap(({ promptGalleries }) => promptGalleries ?? [])
            .filter(({ isActive, isDeleted }) => isActive && !isDeleted)
          self.agentSourceConfigs = info.sourceConfigs ?? []
        },
      ),

    /**
     * Selects the agent named in a link, unless the user selects another one while the request is in flight.
     */
    selectAgentById: flow(function* (agentId: string) {
      self.preferredAgentId = agentId
      const known = [...self.defaultAgents, ...self.agents].find(({ id }) => id === agentId)
      if (known) {
        self.selectedAgent = known
        return
      }
      try {
        const info = yield* server(AiChatbotServices.getAgentBasicInfo(agentId))
        if (self.preferredAgentId !== agentId) return
        if (!info) throw new Error('No such agent')
        const { id, name, description, icon } = info
        self.selectedAgent = { id: id || agentId, name, description, icon, isDefaultChatbot: false }
      } catch {
        if (self.preferredAgentId !== agentId) return
        self.preferredAgentId = undefined
        selectDefaultAgent()
      }
    }),

    /** Loads the names of mentioned agents that are in no list. */
    ensureMentionAgentNames: flow(function* (agentIds: string[]) {
      const known = new Set(self.mentionableAgents.map(({ id }) => id))
      const missing = [...new Set(agentIds)].filter((id) => !known.has(id) && !self.mentionAgentNames[id])
      if (!missing.length) return
      const name = (names: [id: string, name: string][]) => {
        self.mentionAgentNames = { ...self.mentionAgentNames, ...Object.fromEntries(names) }
      }
      // Sets a default name at once, so that later calls do not request these agents again. After a failure,
      // they keep it.
      name(missing.map((id) => [id, UNKNOWN_AGENT]))
      const requests = missing.map((id) => AiChatbotServices.getAgentBasicInfo(id))
      const answers = yield* toGenerator(whileSignedIn(Promise.allSettled(requests)))
      name(
        answers.flatMap((answer, index) =>
          answer.status === 'fulfilled' && answer.value?.name
            ? [[missing[index] as string, answer.value.name]]
            : [],
        ),
      )
    }),

    loadMcpConnections: () =>
      self.ask(self.loads.mcpConnections, AiChatbotServices.getMcpConnections, (connections) => {
        self.mcpConnections = [...connections]
      }),

    connectMcpConnection: flow(function* (code: string): Generator<any, McpConnectResult, any> {
      try {
        const { authorizationUrl, success } = yield* server(AiChatbotServices.connectMcpConnection(code))
        if (authorizationUrl) return { status: 'authRequired', authorizationUrl }
        if (success !== true) return { status: 'failed' }
        confirmConnection(code, { status: 'CONNECTED' })
        return { status: 'connected' }
      } catch {
        return { status: 'failed' }
      }
    }),

    disconnectMcpConnection: flow(function* (code: string) {
      try {
        yield* server(AiChatbotServices.disconnectMcpConnection(code))
        confirmConnection(code, { status: 'NOT_CONNECTED' })
        return true
      } catch {
        return false
      }
    }),

    /** Shows the new state before the server responds. */
    setMcpConnectionEnabled: flow(function* (code: string, isEnabled: boolean) {
      const before = self.mcpConnections.find((each) => each.code === code)
      changeConnection(code, { isEnabled })
      try {
        yield* server(AiChatbotServices.setMcpConnectionEnabled(code, isEnabled))
        confirmConnection(code, { isEnabled })
        return true
      } catch {
        if (before) changeConnection(code, { isEnabled: before.isEnabled })
        return false
      }
    }),
  }
}
