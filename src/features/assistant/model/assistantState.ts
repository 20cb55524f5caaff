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
  /** An ask or an approval is in progress. */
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

/** Everything but the messages: plain data, never stored. Lists are replaced, not changed. */
const emptyState = () => ({
  ...flags(),

  /** Ends the stream of the conversation on screen. */
  streamAbort: none as (() => void) | undefined,
  /** Also those whose conversation has been left. */
  runningStreams: new Set<RunningStream>(),
  /** Nothing in a new chat until its first answer has ended or its first upload has made one. */
  agentConversationId: none as string | undefined,
  agentConversationProjectId: none as string | undefined,
  /** What a first answer, still arriving, names as its conversation. */
  firstConversation: none as Promise<string | undefined> | undefined,
  conversationMessagesPagination: none as Pagination | undefined,
  conversationMessagesPage: 1,
  /** The conversation that this page record belongs to. */
  pagedConversationId: none as string | undefined,
  /** Goes up with each first page of a history: the list then jumps to its end. */
  conversationMessagesLoadedCount: 0,

  selectedAgent: none as AgentSummary | undefined,
  /** Asked for by id; while set, the default agents change no selection. */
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
  /** An answer that is still arriving must not bring its conversation back. */
  deletedConversationIds: new Set<string>(),

  artifacts: [] as ArtifactSummary[],
  artifactsPagination: none as Pagination | undefined,
  artifactsPage: 1,
  /** Where a new chat starts. */
  activeProjectId: none as string | undefined,
  activeProjectName: none as string | undefined,
  projects: [] as ProjectSummary[],
  projectsPagination: none as Pagination | undefined,
  projectsPage: 1,
  /** What the listed projects were asked for by. */
  projectsFilter: {} as ProjectListFilter,
  pinnedProjectIds: [] as string[],
  pinnedProjects: [] as ProjectSummary[],
  /** The end of the last access change of each project that is on its way. */
  projectAccessChanges: observable.map<string, Promise<void>>({}, { deep: false }),
})

const WEB_SEARCH = 'web_search'
export const CONVERSATIONS_PAGE_SIZE = 12

/** The fields of the assistant's store, what follows from them, and the changes that need no server. */
export const AssistantState = OpenProject.named('AiChatbotStore')
  .props({
    /** The conversation on screen, oldest message first. */
    aiChatBotList: types.array(AiChatbotModel),
  })
  .volatile(emptyState)
  .volatile(() => ({
    /** Behind the ids of the tray, which stay unique for the life of the app. */
    attachmentIdSeq: 0,
    /** Another one for each person who signs in. */
    session: {},
  }))
  .views((self) => ({
    /** An ask, an approval or the first page of a history is in progress. */
    get isLoadingAiChatBot() {
      return self.isAsking || self.loads.conversation.isAsking
    },
    get isUpdatingProjectAccess() {
      return self.projectAccessChanges.has(self.openProjectId ?? '')
    },
    get lastMessage(): AiChatbotMessage | undefined {
      // By its place: at() reads every message first.
      return self.aiChatBotList[self.aiChatBotList.length - 1]
    },
    get messageList(): AiChatbotMessage[] {
      return self.aiChatBotList.slice()
    },
    /** What an empty chat would have to show, and could not be had. */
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
    /** "@" offers agents in the chats of projects only. */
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
    /** False while a question would be refused or would only stop the answer that is arriving. */
    get canAsk() {
      return !self.isAwaitingApproval && !self.isLoadingGenerative
    },
  }))
  .actions((self) => {
    let raisedBy: Partial<Record<Flag, object>> = {}
    /** Whoever set these flags has nothing to say about them any more. */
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
    /** It is deleted: no list keeps it, or takes it in again. */
    const forgetConversation = (conversationId: string) => {
      self.deletedConversationIds.add(conversationId)
      self.conversations = without(self.conversations, conversationId)
      self.conversationsPage = wholePages(self.conversations, CONVERSATIONS_PAGE_SIZE)
      self.pinnedConversations = without(self.pinnedConversations, conversationId)
    }
    /** A running answer lives on outside of the chat: its stream still writes to it. */
    const emptyChat = () => {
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
      /** It was deleted on another device. What is on screen can still be read; the next question begins a new chat. */
      loseConversation(conversationId: string) {
        forgetConversation(conversationId)
        if (self.agentConversationId === conversationId) leaveConversation()
        showSnackBar({ message: 'This conversation has been deleted' })
      },
      /** Sets a flag. The function that comes back lowers it, unless a later call has set it again. */
      raise(flag: Flag) {
        const call = {}
        raisedBy[flag] = call
        self[flag] = true
        return () => {
          if (raisedBy[flag] === call) self[flag] = false
        }
      },
      /** At sign-out: the next person finds nothing, also not what is still on its way. */
      resetStore() {
        const streams = [...self.runningStreams]
        emptyChat()
        for (const { abort } of streams) abort()
        raisedBy = {}
        Object.assign(self, emptyState())
        self.clearProjectDetail()
        for (const load of Object.values(self.loads)) load.forget()
        self.session = {}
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
