import { bare, defineRoutes, lined, modal } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { PickedGif } from '@/platform/gif-picker/types'
import type { describeCapture } from './camera/captureRecord'
import type { CropRequest } from './crop/cropPicture'
import type { FileViewerParams } from './files/FileViewerScreen'
import type { GalleryParams } from './gallery/GalleryMediaScreen'
import type { GalleryItem } from './gallery/galleryItem'
import type { FormSelectionProps } from './sheets/FormSelectionSheet'
import type { FilterDescriptor } from './sheets/filterSelection'
import type { LanguageSheetProps } from './sheets/LanguageSheet'

export const overlaysArea = defineArea({
  screens: {
    fileViewer: () => import('./files/FileViewerScreen'),
    galleryMedia: () => import('./gallery/GalleryMediaScreen'),
    inAppCamera: () => import('./camera/InAppCameraScreen'),
    cropPicture: () => import('./crop/CropPictureScreen'),
  },
  sheets: {
    giphy: () => import('./sheets/GiphySheet').then((module) => module.GiphySheet),
    languages: () => import('./sheets/LanguageSheet').then((module) => module.LanguageSheet),
    filter: () => import('./sheets/FilterBottomSheet').then((module) => module.FilterBottomSheet),
    formSelection: () => import('./sheets/FormSelectionSheet').then((module) => module.FormSelectionSheet),
    selectAttachment: () =>
      import('./sheets/SelectAttachmentSheet').then((module) => module.SelectAttachmentSheet),
  },
})

export const overlaysRoutes = defineRoutes({
  fileViewer: { header: { ...lined, ...modal } },
  galleryMedia: { header: { ...lined, ...modal, txTitle: 'general.chooseImage' }, needsCaller: true },
  inAppCamera: { header: { ...bare, ...modal }, needsCaller: true },
  cropPicture: { header: { ...bare, ...modal, gestureEnabled: false }, needsCaller: true },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    fileViewer: FileViewerParams
    galleryMedia: GalleryParams | undefined
    /** For `takePhoto`, which the photo goes back to. */
    inAppCamera: { onlyPhoto: true } | undefined
    /** For `cropPicture`, which the part goes back to. */
    cropPicture: CropRequest
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    giphy: { onSelected?: (event: PickedGif) => void } | undefined
    languages: Omit<LanguageSheetProps, 'maxHeightAnimated'> | undefined
    filter: { filter: FilterDescriptor }
    /** The items are of the caller's own type. */
    formSelection: Omit<FormSelectionProps<any>, 'maxHeightAnimated'>
    selectAttachment: undefined
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    /** What was chosen in the gallery. Every mounted screen hears it: only the one in front may take it. */
    selectMediaPhoto: GalleryItem[]
    /** "Camera", "Storage" or "File". */
    selectAttachmentOption: string
    inAppCameraMedia: Awaited<ReturnType<typeof describeCapture>>
    heightOverlayChange: { height: number }
  }
}
