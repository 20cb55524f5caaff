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
    /** Opened by `takePhoto`, which returns the photo to its caller. */
    inAppCamera: { onlyPhoto: true } | undefined
    /** Opened by `cropPicture`, which returns the cropped part to its caller. */
    cropPicture: CropRequest
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    giphy: { onSelected?: (event: PickedGif) => void } | undefined
    languages: Omit<LanguageSheetProps, 'maxHeightAnimated'> | undefined
    filter: { filter: FilterDescriptor }
    /** `any`, because each caller has its own item type. */
    formSelection: Omit<FormSelectionProps<any>, 'maxHeightAnimated'>
    selectAttachment: undefined
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    /**
     * The items chosen in the gallery. All mounted screens receive them, only the focused one may use them.
     */
    selectMediaPhoto: GalleryItem[]
    /** "Camera", "Storage" or "File". */
    selectAttachmentOption: string
    inAppCameraMedia: Awaited<ReturnType<typeof describeCapture>>
    heightOverlayChange: { height: number }
  }
}
