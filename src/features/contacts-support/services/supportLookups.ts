import { type TaskRecord, WorkHelper } from '@/features/work'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { readEach } from '@/foundation/helpers/readEach'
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

function listOf<Item>(answer: Item[]) {
  if (!Array.isArray(answer)) throw new Error('Invalid data')
  return answer.filter(Boolean)
}

/** Support centre requests that throw if they fail. `SupportServices` returns an empty list instead. */
export const supportLookups = {
  getCategories: async (type: SupportFormType) =>
    SupportHelper.formatCategories(listOf((await SupportApi.getSupportCategories(type)).data)),

  getSubCategories: async (...of: Arguments<'getSupportSubCategories'>): Promise<SupportSubCategory[]> =>
    listOf((await SupportApi.getSupportSubCategories(...of)).data).flatMap(
      ({ subcategoryid: id, multiLanguageData, name = '' }) =>
        id && multiLanguageData
          ? [{ id, multilangContent: formatMultilangContent(multiLanguageData), cateType: name }]
          : [],
    ),

  getRequestTypes: async (...of: Arguments<'getRequestTypes'>): Promise<SupportRequestType[]> =>
    listOf((await SupportApi.getRequestTypes(...of)).data).flatMap(
      ({ requesttypeid: id, multiLanguageData, name }) =>
        id && multiLanguageData && name
          ? [{ id, multilangContent: formatMultilangContent(multiLanguageData), cateType: name }]
          : [],
    ),

  getFeedbackList: async (categoryId: number | string) =>
    listOf((await SupportApi.getGNSupCateByCateId(categoryId)).data).flatMap(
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
    ...listOf((await SupportApi.getProviderList()).data).map(({ ID, ServiceName }) => ({
      id: ID,
      displayName: ServiceName,
    })),
  ],

  getSupportTypeList: async (): Promise<FilterOption[]> => [
    ALL_TAG,
    ...listOf((await SupportApi.getSupportTypeList()).data).map(({ CodeName, DisplayName }) => ({
      id: CodeName,
      displayName: DisplayName,
    })),
  ],
}
