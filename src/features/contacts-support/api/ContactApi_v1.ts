import { declareApi, get } from '@/foundation/http/declareApi'

type BusinessUnits = { data: { businessUnitCode?: string; businessUnitName?: string }[] }

export const ContactApi_v1 = declareApi('/features/v1', {
  getAllBU: get('bu/list-code-and-name').returns<BusinessUnits>(),
})
