// What other features may import, except components: those are exported from `components`.

export type { DomesticShippingForm } from './api/serverRecords'
export { WorkApi } from './api/WorkApi'
export type { AssetItem, TaskRecord } from './model/TaskRecord'
export {
  formatRecipientsForEditPost,
  mapDataShippingForm,
  normalizeStatus,
  POSTAL_STATUS,
  type RecipientInfo,
  type ShippingDetail,
} from './services/parcels'
export { WorkHelper } from './services/WorkHelper'
export { type TaskPage, WorkServices } from './services/WorkServices'
