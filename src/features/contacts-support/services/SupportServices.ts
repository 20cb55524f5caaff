import { orElse } from '@/foundation/helpers/orElse'
import { supportLookups as lookups } from './supportLookups'

const orNone = orElse<never[]>([])

/** Support centre requests that return an empty list if they fail. Queries use `supportLookups` instead. */
export const SupportServices = {
  getCategories: orNone(lookups.getCategories),
  getSubCategories: orNone(lookups.getSubCategories),
  getRequestTypes: orNone(lookups.getRequestTypes),
  getFeedbackList: orNone(lookups.getFeedbackList),
  getRequestList: orNone(lookups.getRequestList),
  getProviderList: orNone(lookups.getProviderList),
  getSupportTypeList: orNone(lookups.getSupportTypeList),
}
