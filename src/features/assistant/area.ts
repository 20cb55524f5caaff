import { bare, defineRoutes } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { AgentDownloadSheetProps } from './answer/AgentDownloadSheet'
import type { HelpUsImproveSheetProps } from './answer/HelpUsImproveSheet'
import type { ProcessDetailSheetProps } from './answer/process/ProcessDetailSheet'
import type { ToolCallDetailSheetProps } from './answer/process/ToolCallDetailSheet'
import type { ApprovalConfirmSheetProps } from './approval/ApprovalConfirmSheet'
import type { ApprovalListSheetProps } from './approval/ApprovalListSheet'
import type { ClarificationSheetProps } from './approval/useAnswers'
import type { AgentPromptSheetProps } from './chat/prompts/AgentPromptSheet'
import type { AgentTopicPromptSheetProps } from './chat/prompts/AgentTopicPromptSheet'
import type { AiChatbotParams } from './chat/useChatStart'
import type { AddToChatSheetProps } from './composer/AddToChatSheet'

export const assistantArea = defineArea({
  screens: {
    aiChatbot: () => import('./chat/OrvexAgentScreenInner'),
  },
  sheets: {
    addToChat: () => import('./composer/AddToChatSheet').then((module) => module.AddToChatSheet),
    mcpConnections: () =>
      import('./connectors/McpConnectionsSheet').then((module) => module.McpConnectionsSheet),
    agentPrompts: () => import('./chat/prompts/AgentPromptSheet').then((module) => module.AgentPromptSheet),
    agentTopicPrompts: () =>
      import('./chat/prompts/AgentTopicPromptSheet').then((module) => module.AgentTopicPromptSheet),
    agentDownload: () => import('./answer/AgentDownloadSheet').then((module) => module.AgentDownloadSheet),
    approvalWizard: () =>
      import('./approval/ApprovalWizardSheet').then((module) => module.ApprovalWizardSheet),
    approvalList: () => import('./approval/ApprovalListSheet').then((module) => module.ApprovalListSheet),
    approvalConfirm: () =>
      import('./approval/ApprovalConfirmSheet').then((module) => module.ApprovalConfirmSheet),
    HelpUsImproveSheet: () =>
      import('./answer/HelpUsImproveSheet').then((module) => module.HelpUsImproveSheet),
    processDetail: () =>
      import('./answer/process/ProcessDetailSheet').then((module) => module.ProcessDetailSheet),
    toolCallDetail: () =>
      import('./answer/process/ToolCallDetailSheet').then((module) => module.ToolCallDetailSheet),
  },
})

export const assistantRoutes = defineRoutes({
  aiChatbot: { header: bare, path: 'ai-agents/chat' },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    aiChatbot: AiChatbotParams
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    agentPrompts: AgentPromptSheetProps
    agentTopicPrompts: AgentTopicPromptSheetProps
    HelpUsImproveSheet: HelpUsImproveSheetProps
    approvalWizard: ClarificationSheetProps
    approvalConfirm: ApprovalConfirmSheetProps
    approvalList: ApprovalListSheetProps
    addToChat: AddToChatSheetProps
    agentDownload: AgentDownloadSheetProps
    mcpConnections: Record<string, never>
    toolCallDetail: ToolCallDetailSheetProps
    processDetail: ProcessDetailSheetProps
  }
}
