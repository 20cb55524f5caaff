export { ContactApi, type FoundColleagues } from './api/ContactApi'
export type { Colleague, ColleaguePage } from './model/Colleague'
export type {
  SupportCategory,
  SupportFormType,
  SupportRequestType,
  SupportSubCategory,
} from './model/SupportRequests'
export type { ServerServiceContact, SupportService } from './model/SupportService'
export { useGetSupportService } from './queries/useGetSupportService'
export { ContactHelper } from './services/ContactHelper'
export { ContactServices } from './services/ContactServices'
export { contactLookups } from './services/contactLookups'
export { SupportServices } from './services/SupportServices'
export { supportLookups } from './services/supportLookups'
