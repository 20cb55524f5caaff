import { type TaskRecord, WorkHelper } from '@/features/work'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { readEach } from '@/foundation/helpers/readEach'
import type { ApiAnswer } from '@/foundation/http/apiClient'
import { payloadOf } from '@/foundation/http/payloadOf'
import { formatMultilangContent } from '@/i18n/helpers/multilingual'
import { SupportApi } from '../api/SupportApi'
import type {
  SupportFormType,
  SupportRequestFilter,
  SupportRequestType,
  SupportSubCategory,
} from '../model/SupportRequests'
import { SupportHelper } from './SupportHelper'

type Row = Parameters<typeof WorkHelper.formatTask>[0]
type Arguments<Name extends keyof typeof SupportApi> = Parameters<(typeof SupportApi)[Name]>

/** The server can send null in place of an empty list. */
async function listOf<Item>(call: Promise<ApiAnswer<Item[]>>) {
  const list = (await payloadOf(call)) ?? []
  if (!Array.isArray(list)) throw new Error('Invalid data')
  return list.filter(Boolean)
}

/** Support centre requests that throw if they fail. `SupportServices` returns an empty list instead. */
export const supportLookups = {
  getCategories: async (type: SupportFormType) =>
    SupportHelper.formatCategories(await listOf(SupportApi.getSupportCategories(type))),

  getSubCategories: async (...of: Arguments<'getSupportSubCategories'>): Promise<SupportSubCategory[]> =>
    (await listOf(SupportApi.getSupportSubCategories(...of))).flatMap(
      ({ subcategoryid: id, multiLanguageData, name = '' }) =>
        id && multiLanguageData
          ? [{ id, multilangContent: formatMultilangContent(multiLanguageData), cateType: name }]
          : [],
    ),

  getRequestTypes: async (...of: Arguments<'getRequestTypes'>): Promise<SupportRequestType[]> =>
    (await listOf(SupportApi.getRequestTypes(...of))).flatMap(
      ({ requesttypeid: id, multiLanguageData, name }) =>
        id && multiLanguageData && name
          ? [{ id, multilangContent: formatMultilangContent(multiLanguageData), cateType: name }]
          : [],
    ),

  getFeedbackList: async (categoryId: number | string) =>
    (await listOf(SupportApi.getGNSupCateByCateId(categoryId))).flatMap(
      ({ subcategoryid: id, name, description: desc }) => (id && name && desc ? [{ id, name, desc }] : []),
    ),

  /** One page of the user's own requests. */
  async getRequestList(filter: SupportRequestFilter, page: number): Promise<TaskRecord[]> {
    const { count, rows } = (await SupportApi.getSupportRequestList(filter, page)).data
    if (count === 0) return []
    if (!count || !rows) throw new Error('Data not found')
    return readEach(rows, (row) => WorkHelper.formatTask(row as Row, 'request'))
  },

  getProviderList: async (): Promise<FilterOption[]> => [
    ALL_TAG,
    ...(await listOf(SupportApi.getProviderList())).map(({ ID, ServiceName }) => ({
      id: ID,
      displayName: ServiceName,
    })),
  ],

  getSupportTypeList: async (): Promise<FilterOption[]> => [
    ALL_TAG,
    ...(await listOf(SupportApi.getSupportTypeList())).map(({ CodeName, DisplayName }) => ({
      id: CodeName,
      displayName: DisplayName,
    })),
  ],
}
