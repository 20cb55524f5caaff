import { observable } from 'mobx'
import { detach, hasParent, type Instance, types } from 'mobx-state-tree'
import type { ArtifactSummary } from '@/features/artifacts'
import type { Load } from '@/foundation/state/Load'
import { showSnackBar } from '@/overlays/hosts/calls'
import { type AiChatbotMessage, AiChatbotModel } from './AiChatbotModel'
import { MAX_ATTACHMENTS, MAX_CONVERSATION_ATTACHMENTS } from './attachmentLimits'
import { wholePages, without } from './pagedRecords'
import { OpenProject } from './project/openProject'
import type {
  AgentSummary,
  ConversationSummary,
  McpConnection,
  Pagination,
  PendingAttachment,
  ProjectListFilter,
  ProjectSummary,
  PromptGallery,
  PromptTopic,
  SourceConfig,
} from './records'

const none = undefined

const flags = () => ({
  /** A question or an approval decision is being processed. */
  isAsking: false,
  isLoadingMoreConversationMessages: false,
  isTranscribing: false,
  isCreatingProject: false,
})
type Flag = keyof ReturnType<typeof flags>

export interface RunningStream {
  answer: AiChatbotMessage
  abort(): void
  withdraw(): void
}

/** The state except for the messages: plain data that is not persisted. Lists are replaced, never mutated. */
const emptyState = () => ({
  ...flags(),

  /** Aborts the stream of the conversation on screen. */
  streamAbort: none as (() => void) | undefined,
  /** Includes the streams of conversations that the user has left. */
  runningStreams: new Set<RunningStream>(),
  /**
   * Undefined in a new chat until its first answer has ended or its first upload has created a conversation.
   */
  agentConversationId: none as string | undefined,
  agentConversationProjectId: none as string | undefined,
  /** Resolves with the id of a new conversation as soon as its first answer reports the id. */
  firstConversation: none as Promise<string | undefined> | undefined,
  conversationMessagesPagination: none as Pagination | undefined,
  conversationMessagesPage: 1,
  /** The conversation that the pagination above belongs to. */
  pagedConversationId: none as string | undefined,
  /** Increases with each first page of a history. The list then scrolls to its end. */
  conversationMessagesLoadedCount: 0,

  selectedAgent: none as AgentSummary | undefined,
  /**
   * The id of an agent requested by a link. While set, loading the default agents does not change the
   * selection.
   */
  preferredAgentId: none as string | undefined,
  promptTopics: [] as PromptTopic[],
  promptGalleries: [] as PromptGallery[],
  agents: [] as AgentSummary[],
  defaultAgents: [] as AgentSummary[],
  agentsPagination: none as Pagination | undefined,
  agentsPage: 1,
  agentSourceConfigs: [] as SourceConfig[],
  conversationSourceConfigs: none as SourceConfig[] | undefined,
  mentionAgentNames: {} as Readonly<Record<string, string>>,
  webSearchEnabled: false,
  mcpConnections: [] as McpConnection[],

  pendingAttachments: [] as PendingAttachment[],
  sentConversationAttachmentCount: 0,
  projectConversationCreation: none as Promise<string> | undefined,
  conversationInitPromise: none as Promise<string> | undefined,

  conversations: [] as ConversationSummary[],
  conversationsPagination: none as Pagination | undefined,
  conversationsPage: 1,
  pinnedConversations: [] as ConversationSummary[],
  /** A running answer must not bring its deleted conversation back. */
  deletedConversationIds: new Set<string>(),

  artifacts: [] as ArtifactSummary[],
  artifactsPagination: none as Pagination | undefined,
  artifactsPage: 1,
  /** The project in which a new chat starts. */
  activeProjectId: none as string | undefined,
  activeProjectName: none as string | undefined,
  projects: [] as ProjectSummary[],
  projectsPagination: none as Pagination | undefined,
  projectsPage: 1,
  /** The search and scope that the loaded projects match. */
  projectsFilter: {} as ProjectListFilter,
  pinnedProjectIds: [] as string[],
  pinnedProjects: [] as ProjectSummary[],
  /** The last pending change of access, by project id. */
  projectAccessChanges: observable.map<string, Promise<void>>({}, { deep: false }),
})

const WEB_SEARCH = 'web_search'
export const CONVERSATIONS_PAGE_SIZE = 12

/** The state of the assistant's store, with its computed values and the actions that need no server. */
export const AssistantState = OpenProject.named('AiChatbotStore')
  .props({
    /** The conversation on screen, oldest message first. */
    aiChatBotList: types.array(AiChatbotModel),
  })
  .volatile(emptyState)
  .volatile(() => ({
    /** The counter for attachment ids, which stay unique while the app is running. */
    attachmentIdSeq: 0,
  }))
  .views((self) => ({
    /** A question, an approval decision or the first page of a history is being processed. */
    get isLoadingAiChatBot() {
      return self.isAsking || self.loads.conversation.isAsking
    },
    get isUpdatingProjectAccess() {
      return self.projectAccessChanges.has(self.openProjectId ?? '')
    },
    get lastMessage(): AiChatbotMessage | undefined {
      // Not `at()`, which reads every message first.
      return self.aiChatBotList[self.aiChatBotList.length - 1]
    },
    get messageList(): AiChatbotMessage[] {
      return self.aiChatBotList.slice()
    },
    /** The failed request that leaves the chat empty: for the conversation or for the default agents. */
    get missing(): Load | undefined {
      if (self.aiChatBotList.length) return undefined
      const { conversation, defaultAgents } = self.loads
      if (self.agentConversationId) return conversation.isFailed ? conversation : undefined
      const isGreeting = !self.activeProjectId && !self.selectedAgent
      return isGreeting && defaultAgents.isFailed ? defaultAgents : undefined
    },
    get hasMessages() {
      return self.aiChatBotList.length > 0
    },
    get agentHasWebSearch() {
      return (self.conversationSourceConfigs ?? self.agentSourceConfigs).some(
        ({ sourceDefinition, isEnabled }) => sourceDefinition?.code === WEB_SEARCH && isEnabled,
      )
    },
    get isUploadingAnyAttachment() {
      return self.pendingAttachments.some(({ uploadedId, failed }) => !uploadedId && !failed)
    },
    get uploadedAttachmentIds() {
      return self.pendingAttachments.flatMap(({ uploadedId }) => uploadedId ?? [])
    },
    /** How many files the question and the conversation can still take. */
    get attachmentRoom() {
      const { pendingAttachments, sentConversationAttachmentCount } = self
      const good = pendingAttachments.filter(({ failed }) => !failed).length
      return {
        message: MAX_ATTACHMENTS - pendingAttachments.length,
        conversation: MAX_CONVERSATION_ATTACHMENTS - sentConversationAttachmentCount - good,
      }
    },
    /** Agents can only be mentioned in project chats. */
    get isMentionEnabled() {
      return Boolean(self.activeProjectId || self.agentConversationProjectId)
    },
    get mentionableAgents(): AgentSummary[] {
      const defaults = new Set(self.defaultAgents.map(({ id }) => id))
      return [...self.defaultAgents, ...self.agents.filter(({ id }) => !defaults.has(id))]
    },
    get currentConversationName() {
      const isCurrent = ({ id }: ConversationSummary) => id === self.agentConversationId
      if (!self.agentConversationId) return undefined
      return (self.conversations.find(isCurrent) ?? self.pinnedConversations.find(isCurrent))?.name
    },
  }))
  .views((self) => ({
    get isLoadingGenerative() {
      return self.lastMessage?.isLoadingGenerator ?? false
    },
    get lastItemStatus() {
      return self.lastMessage?.generativeStatus
    },
    get isAwaitingApproval() {
      return self.lastMessage?.hasPendingApproval ?? false
    },
    get remainingAttachmentSlots() {
      const { message, conversation } = self.attachmentRoom
      return Math.max(0, Math.min(message, conversation))
    },
    get attachmentLimitType(): 'conversation' | 'message' {
      const { message, conversation } = self.attachmentRoom
      return conversation <= message ? 'conversation' : 'message'
    },
    resolveAgentName(agentId: string) {
      const agent = self.mentionableAgents.find(({ id }) => id === agentId)
      return agent?.name ?? self.mentionAgentNames[agentId] ?? 'Agent'
    },
  }))
  .views((self) => ({
    /** False while the store would reject a question, or would only stop the running answer. */
    get canAsk() {
      return !self.isAwaitingApproval && !self.isLoadingGenerative
    },
  }))
  .actions((self) => {
    let raisedBy: Partial<Record<Flag, object>> = {}
    /** Resets flags, whichever call has set them. */
    const lower = (...lowered: Flag[]) => {
      for (const flag of lowered) {
        delete raisedBy[flag]
        self[flag] = false
      }
    }
    const leaveConversation = () => {
      self.agentConversationId = undefined
      self.agentConversationProjectId = undefined
      self.conversationSourceConfigs = undefined
      self.sentConversationAttachmentCount = 0
    }
    /** Removes a deleted conversation from all lists, and keeps later responses from adding it again. */
    const forgetConversation = (conversationId: string) => {
      self.deletedConversationIds.add(conversationId)
      self.conversations = without(self.conversations, conversationId)
      self.conversationsPage = wholePages(self.conversations, CONVERSATIONS_PAGE_SIZE)
      self.pinnedConversations = without(self.pinnedConversations, conversationId)
    }
    /** Clears the chat. An answer to which a stream or a look-up still writes is only detached. */
    const emptyChat = () => {
      // Detaching all messages would be slow: each call searches the whole state tree.
      if (self.lastMessage) detach(self.lastMessage)
      for (const { answer, withdraw } of self.runningStreams) {
        withdraw()
        if (hasParent(answer)) detach(answer)
      }
      self.aiChatBotList.clear()
      self.streamAbort = undefined
      self.firstConversation = undefined
      self.loads.conversation.forget()
      lower('isAsking', 'isLoadingMoreConversationMessages')
      leaveConversation()
    }
    return {
      lower,
      emptyChat,
      forgetConversation,
      /**
       * Call when the server no longer has a conversation. The messages on screen stay, and the next question
       * starts a new chat.
       */
      loseConversation(conversationId: string) {
        forgetConversation(conversationId)
        if (self.agentConversationId === conversationId) leaveConversation()
        showSnackBar({ message: 'This conversation has been deleted' })
      },
      /** Sets a flag. Returns a function that resets the flag, unless a later call has set it again. */
      raise(flag: Flag) {
        const call = {}
        raisedBy[flag] = call
        self[flag] = true
        return () => {
          if (raisedBy[flag] === call) self[flag] = false
        }
      },
      /** Call at sign-out, after `endSession`, which makes the store ignore responses in flight. */
      resetStore() {
        const streams = [...self.runningStreams]
        emptyChat()
        for (const { abort } of streams) abort()
        raisedBy = {}
        Object.assign(self, emptyState())
        self.clearProjectDetail()
      },
    }
  })
  .actions((self) => ({
    setSelectedAgent(agent: AgentSummary) {
      self.preferredAgentId = undefined
      self.selectedAgent = agent
    },
    clearPreferredAgent() {
      self.preferredAgentId = undefined
    },
    setActiveProject(projectId?: string | null, projectName?: string | null) {
      self.activeProjectId = projectId ?? undefined
      self.activeProjectName = projectName ?? undefined
    },
    setWebSearchEnabled(isEnabled: boolean) {
      self.webSearchEnabled = isEnabled
    },
    toggleWebSearch() {
      self.webSearchEnabled = !self.webSearchEnabled
    },
  }))

export type AssistantStateInstance = Instance<typeof AssistantState>
