import type { Area } from '@/foundation/registries/areas'
import type { AiChatbotParams } from './hooks/useChatStart'
import type { AgentDownloadSheetProps } from './sheets/AgentDownloadSheet'
import type { AgentPromptSheetProps } from './sheets/AgentPromptSheet'
import type { AgentTopicPromptSheetProps } from './sheets/AgentTopicPromptSheet'

export const assistantArea: Area = {
  screens: {
    aiChatbot: () => import('./screens/OrvexAgentScreenInner'),
  },
  sheets: {
    agentPrompts: () => import('./sheets/AgentPromptSheet').then((module) => module.AgentPromptSheet),
    agentTopicPrompts: () =>
      import('./sheets/AgentTopicPromptSheet').then((module) => module.AgentTopicPromptSheet),
    agentDownload: () => import('./sheets/AgentDownloadSheet').then((module) => module.AgentDownloadSheet),
  },
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    aiChatbot: AiChatbotParams
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    agentPrompts: AgentPromptSheetProps
    agentTopicPrompts: AgentTopicPromptSheetProps
    HelpUsImproveSheet: any
    approvalWizard: any
    approvalConfirm: any
    approvalList: any
    addToChat: any
    agentDownload: AgentDownloadSheetProps
    mcpConnections: any
  }
}
