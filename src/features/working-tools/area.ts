import type { Area } from '@/foundation/registries/areas'

export const workingToolsArea: Area = {
  screens: {},
  sheets: {},
}

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    myAsset: any
    assetDetail: any
    assetReturnForm: any
    assetUpdateForm: any
    assetTransferForm: any
    assetLostForm: any
    assetEditForm: any
    assetOrderDetail: any
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    assetTransferSheet: any
  }
}
