import { bare, defineRoutes, lined, movingOnAndroid, tabHome } from '@/foundation/navigation/defineRoutes'
import type { Area } from '@/foundation/registries/areas'

export const workingToolsArea: Area = {
  screens: {},
  sheets: {},
}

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
