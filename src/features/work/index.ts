// What other features may use of tasks and requests. Cards and other drawn pieces are imported from their own files.

export type { DomesticShippingForm } from './api/serverRecords'
export { WorkApi } from './api/WorkApi'
export type { AssetItem, TaskRecord } from './model/TaskRecord'
export { WorkHelper } from './services/WorkHelper'
export { type TaskPage, WorkServices } from './services/WorkServices'
