export { ContactApi } from './api/ContactApi'
export type { SupportService } from './model/SupportService'
export { ContactHelper } from './services/ContactHelper'
export { ContactServices } from './services/ContactServices'
