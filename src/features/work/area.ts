import { defineRoutes, lined, moving, plain } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { AssetItem } from './model/TaskRecord'
import type { PurchaseLine } from './services/purchases'
import type { QrCodeGenSheetProps } from './sheets/QrCodeGenSheet'
import type { RecipientsSheetProps } from './sheets/RecipientsSheet'
import type { TaskActionSheetProps } from './sheets/TaskActionSheet'

const items = () => import('./screens/items/ItemDetailScreens')

export const workArea = defineArea({
  screens: {
    requestPortal: () => import('./screens/portal/RequestPortal'),
    myTask: () => import('./screens/lists/MyTaskScreen'),
    myRequest: () => import('./screens/lists/MyRequestScreen'),
    taskDetail: () => import('./screens/detail/TaskDetail'),
    requestDetail: () => import('./screens/detail/RequestDetail'),
    itemDetail: async () => ({ default: (await items()).TaskItemDetail }),
    requestItemDetail: async () => ({ default: (await items()).RequestItemDetail }),
    purchaseItemDetail: async () => ({ default: (await items()).TaskPurchaseItemDetail }),
    requestPurchaseItemDetail: async () => ({ default: (await items()).RequestPurchaseItemDetail }),
  },
  sheets: {
    taskAction: async () => (await import('./sheets/TaskActionSheet')).TaskActionSheet,
    qrCodeGenSheet: async () => (await import('./sheets/QrCodeGenSheet')).QrCodeGenSheet,
    recipientsSheet: async () => (await import('./sheets/RecipientsSheet')).RecipientsSheet,
  },
})

const itemHeader = { ...plain, txTitle: 'work.itemDetail' } as const

export const workRoutes = defineRoutes({
  requestPortal: { within: 'workTabBar', path: 'request-portals' },
  myTask: { within: 'workTabBar', path: 'my-tasks' },
  myRequest: { within: 'workTabBar', path: 'my-requests' },
  taskDetail: {
    header: { ...lined, ...moving, txTitle: 'work.taskDetail.headerTitle' },
    path: 'task-detail',
  },
  requestDetail: { header: { ...plain, txTitle: 'work.requestDetail.headerTitle' } },
  itemDetail: { header: itemHeader, needsCaller: true },
  requestItemDetail: { header: itemHeader, needsCaller: true },
  purchaseItemDetail: { header: itemHeader, needsCaller: true },
  requestPurchaseItemDetail: { header: itemHeader, needsCaller: true },
})

type ListFilter = {
  /** The id of a service. */
  filter?: number | string
  /** "open", "all" or "other". */
  status?: string
  clearFilter?: boolean
}
type Detail = {
  id: string | number
  /** The index of the image to open at once. */
  imageIndex?: number
  /** The code of the action to start at once. */
  triggerAction?: string
}
type Assets = { data?: AssetItem[]; workflowId: string }
type Purchases = { data?: PurchaseLine[] }

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    requestPortal: { filter?: number | string } | undefined
    myTask: ListFilter | undefined
    myRequest: ListFilter | undefined
    taskDetail: Detail
    requestDetail: Detail
    itemDetail: Assets
    requestItemDetail: Assets
    purchaseItemDetail: Purchases
    requestPurchaseItemDetail: Purchases
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    taskAction: TaskActionSheetProps
    qrCodeGenSheet: QrCodeGenSheetProps
    recipientsSheet: RecipientsSheetProps
  }
}

declare module '@/foundation/events/appEvents' {
  interface AppEvents {
    /** The signed-in user has acted on a task. */
    doneActionTask: undefined
    /** The signed-in user has submitted a request. */
    createRequestSuccess: undefined
  }
}
