import type { Area } from '@/foundation/registries/areas'

export const overlaysArea: Area = {
  screens: {
    fileViewer: () => import('./files/FileViewerScreen'),
    galleryMedia: () => import('./gallery/GalleryMediaScreen'),
    inAppCamera: () => import('./camera/InAppCameraScreen'),
  },
  sheets: {
    giphy: () => import('./sheets/GiphySheet').then((module) => module.GiphySheet),
    languages: () => import('./sheets/LanguageSheet').then((module) => module.LanguageSheet),
    filter: () => import('./sheets/FilterBottomSheet').then((module) => module.FilterBottomSheet),
    formSelection: () => import('./sheets/FormSelectionSheet').then((module) => module.FormSelectionSheet),
    selectAttachment: () =>
      import('./sheets/SelectAttachmentSheet').then((module) => module.SelectAttachmentSheet),
  },
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    fileViewer: any
    galleryMedia: any
    inAppCamera: any
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    giphy: any
    languages: any
    fileViewer: any
    filter: any
    formSelection: any
    selectAttachment: any
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    /** What was chosen in the gallery. Every mounted screen hears it: only the one in front may take it. */
    selectMediaPhoto: any[]
    selectAttachmentOption: string
    inAppCameraMedia: any
    heightOverlayChange: { height: number }
  }
}
