import { bare, defineRoutes } from '@/foundation/navigation/defineRoutes'
import type { Area } from '@/foundation/registries/areas'
import type { ClarificationSheetProps } from './components/approval/useAnswers'
import type { AiChatbotParams } from './hooks/useChatStart'
import type { AddToChatSheetProps } from './sheets/AddToChatSheet'
import type { AgentDownloadSheetProps } from './sheets/AgentDownloadSheet'
import type { AgentPromptSheetProps } from './sheets/AgentPromptSheet'
import type { AgentTopicPromptSheetProps } from './sheets/AgentTopicPromptSheet'
import type { ApprovalConfirmSheetProps } from './sheets/ApprovalConfirmSheet'
import type { ApprovalListSheetProps } from './sheets/ApprovalListSheet'
import type { HelpUsImproveSheetProps } from './sheets/HelpUsImproveSheet'

export const assistantArea: Area = {
  screens: {
    aiChatbot: () => import('./screens/OrvexAgentScreenInner'),
  },
  sheets: {
    addToChat: () => import('./sheets/AddToChatSheet').then((module) => module.AddToChatSheet),
    mcpConnections: () => import('./sheets/McpConnectionsSheet').then((module) => module.McpConnectionsSheet),
    agentPrompts: () => import('./sheets/AgentPromptSheet').then((module) => module.AgentPromptSheet),
    agentTopicPrompts: () =>
      import('./sheets/AgentTopicPromptSheet').then((module) => module.AgentTopicPromptSheet),
    agentDownload: () => import('./sheets/AgentDownloadSheet').then((module) => module.AgentDownloadSheet),
    approvalWizard: () => import('./sheets/ApprovalWizardSheet').then((module) => module.ApprovalWizardSheet),
    approvalList: () => import('./sheets/ApprovalListSheet').then((module) => module.ApprovalListSheet),
    approvalConfirm: () =>
      import('./sheets/ApprovalConfirmSheet').then((module) => module.ApprovalConfirmSheet),
    HelpUsImproveSheet: () =>
      import('./sheets/HelpUsImproveSheet').then((module) => module.HelpUsImproveSheet),
  },
}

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
  }
}
