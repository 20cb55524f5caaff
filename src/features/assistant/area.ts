import type { Area } from '@/foundation/registries/areas'

export const assistantArea: Area = {
  screens: {},
  sheets: {},
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    aiChatbot: any
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    agentPrompts: any
    agentTopicPrompts: any
    HelpUsImproveSheet: any
    approvalWizard: any
    approvalConfirm: any
    approvalList: any
    addToChat: any
    agentDownload: any
    mcpConnections: any
  }
}
