import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { apiClient } from '@/foundation/http/apiClient'
import { inPath } from '@/foundation/http/inPath'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type { SupportFormType, SupportRequestFilter } from '../model/SupportRequests'

type Id = number | string
type Texts = Record<string, { displayName?: string; description?: string } | null>

export type ServerCategory = {
  categoryid: Id
  categoryname: string
  serviceId: Id
  serviceName: string
  multiLanguageData: Texts
}
type ServerSubCategory = { subcategoryid: Id; name: string; multiLanguageData: Texts }
type ServerRequestType = { requesttypeid: Id; name: string; multiLanguageData: Texts }
type ServerFeedback = { subcategoryid: Id; name: string; description: string }
type Partials<Row> = Partial<Row>[]

const CENTER = '/integration/api/support-center'
const PAGE_SIZE = 10

const idsOf = (options: FilterOption[]) => options.map(({ id }) => id)
/** For the server, an empty list means no restriction. */
const chosenIds = (options: FilterOption[]) => (options[0]?.id === ALL_TAG.id ? [] : idsOf(options))

export const SupportApi = {
  getSupportCategories: (type: SupportFormType) =>
    apiClient.post<Partials<ServerCategory>>(`${CENTER}/type/filterCategories`, {
      type,
      lstServiceId: [],
      keyword: '',
    }),

  getSupportSubCategories: (category: { serviceId: Id; cateId: Id }) =>
    apiClient.post<Partials<ServerSubCategory>>(`${CENTER}/type/filterSubCategories`, category),

  getRequestTypes: ({ lstServiceId, type }: { lstServiceId: Id[]; type: SupportFormType }) =>
    apiClient.post<Partials<ServerRequestType>>(`${CENTER}/type/filterRequestType`, {
      lstServiceId,
      type,
      keyword: '',
    }),

  getGNSupCateByCateId: (id: Id) =>
    apiClient.get<Partials<ServerFeedback>>(`/integration/api/esp/getAllSubCateByCateID/${inPath(id)}`),

  /** The user's own requests. `page` counts from 0. */
  getSupportRequestList: ({ status, type, provider }: SupportRequestFilter, page: number) =>
    apiClient.post<{ count?: number; rows?: object[] }>(
      '/integration/api/zuridor/task/myRequestSupportCenter',
      {
        page,
        pageSize: PAGE_SIZE,
        lstStatus: idsOf(status),
        lstType: chosenIds(type),
        lstProviderId: chosenIds(provider),
      },
    ),

  getProviderList: () => apiClient.get<{ ID: Id; ServiceName: string }[]>(`${CENTER}/getProviderActive`),

  getSupportTypeList: () =>
    apiClient.get<{ CodeName: string; DisplayName: string }[]>(`${CENTER}/type-def/getForClient`),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    SupportApi: typeof SupportApi
  }
}
registerApis({ SupportApi })
