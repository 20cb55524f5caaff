import { bare, defineRoutes, lined, movingOnAndroid, tabHome } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { AssetRecord } from './model/AssetRecord'
import type { AssetTransferSheetProps } from './sheets/AssetTransferSheet'

export const workingToolsArea = defineArea({
  screens: {
    myAsset: () => import('./screens/list/MyAssetScreen'),
    assetDetail: () => import('./screens/detail/AssetDetailScreen'),
    assetReturnForm: () => import('./screens/forms/AssetReturnForm'),
    assetTransferForm: () => import('./screens/forms/AssetTransferForm'),
    assetLostForm: () => import('./screens/forms/AssetLostForm'),
    assetEditForm: () => import('./screens/picker/AssetEditFormScreen'),
    assetUpdateForm: () => import('./screens/update/AssetUpdateForm'),
    assetOrderDetail: () => import('./screens/order/AssetOrderDetail'),
  },
  sheets: {
    assetTransferSheet: () =>
      import('./sheets/AssetTransferSheet').then((module) => module.AssetTransferSheet),
  },
})

export const workingToolsRoutes = defineRoutes({
  myAsset: {
    tab: 'workingTools',
    header: { ...tabHome, txTitle: 'workingTool.moduleName', hideSearchIcon: true },
    path: 'working-tools/my-asset',
  },
  assetDetail: {
    header: { ...lined, ...movingOnAndroid, txTitle: 'workingTool.assetDetail.headerTitle' },
    path: 'working-tools/my-asset/detail',
  },
  assetReturnForm: { header: { ...lined, txTitle: 'workingTool.assetAction_return' }, needsCaller: true },
  assetUpdateForm: { header: { ...lined, txTitle: 'workingTool.assetAction_update' } },
  assetTransferForm: { header: { ...lined, txTitle: 'workingTool.assetAction_transfer' }, needsCaller: true },
  assetLostForm: { header: { ...lined, txTitle: 'workingTool.assetAction_lost' }, needsCaller: true },
  assetEditForm: { header: bare, needsCaller: true },
  assetOrderDetail: {
    header: {
      ...movingOnAndroid,
      txTitle: 'workingTool.assetOrderDetail.headerTitle',
      hasBorderBottom: true,
    },
  },
})

type RequestParams = { selectedAssets?: AssetRecord[] } | undefined

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    myAsset: undefined
    assetDetail: { id: string; modelId: string }
    assetReturnForm: RequestParams
    assetTransferForm: RequestParams
    assetLostForm: RequestParams
    /** The assets that the request form currently contains. */
    assetEditForm: { selectedAsset?: AssetRecord[] } | undefined
    assetUpdateForm: undefined
    assetOrderDetail: undefined
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    assetTransferSheet: Omit<AssetTransferSheetProps, 'maxHeightAnimated'>
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    /** The user has changed the assets of a request on the `assetEditForm` screen. */
    assetEditFormChanged: { assets: AssetRecord[] }
  }
}
