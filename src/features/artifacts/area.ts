import { bare, defineRoutes, lined, modal } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { ArtifactShareSheetProps } from './components/sharing/shareTypes'
import type { ArtifactViewerParams } from './services/loadArtifact'
import type { CreateArtifactSheetProps } from './sheets/CreateArtifactSheet'

export const artifactsArea = defineArea({
  screens: {
    artifacts: () => import('./screens/ArtifactsScreenInner'),
    artifactViewer: () => import('./screens/ArtifactViewerScreen'),
  },
  sheets: {
    createArtifact: () => import('./sheets/CreateArtifactSheet').then((module) => module.CreateArtifactSheet),
    artifactShare: () => import('./sheets/ArtifactShareSheet').then((module) => module.ArtifactShareSheet),
  },
})

export const artifactsRoutes = defineRoutes({
  artifacts: { header: bare },
  artifactViewer: { header: { ...lined, ...modal }, path: 'artifact-viewer' },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    artifacts: undefined
    artifactViewer: ArtifactViewerParams
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    createArtifact: CreateArtifactSheetProps
    artifactShare: ArtifactShareSheetProps
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    /** The translated prompt for a new artifact, for the chat screen below. */
    createArtifactPrompt: string
  }
}
