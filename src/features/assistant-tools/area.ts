import type { Area } from '@/foundation/registries/areas'

export const assistantToolsArea: Area = {
  screens: {},
  sheets: {},
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    artifacts: any
    artifactViewer: any
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    toolCallDetail: any
    processDetail: any
    createArtifact: any
    artifactShare: any
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    /** The translated prompt for a new artifact, for the chat below. */
    createArtifactPrompt: string
  }
}
