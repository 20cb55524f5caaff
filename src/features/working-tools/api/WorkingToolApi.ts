import { declareApi, get, path, queryRecord } from '@/foundation/http/declareApi'
import { registerApis } from '@/foundation/registries/apiRegistry'

type Envelope<Data> = { data?: Data; error?: unknown }

/** The field names are those of the server. */
export type ServerAsset = {
  RESOURCENAME: string
  COMPONENTID: number
  COMPONENTNAME: string
  COMPONENTTYPEDESCRIPTION: string
  COMPONENTTYPENAME: string
  DEPTNAME: string
  TYPE: string
  RequestType?: string | null
  RequestID?: number | string | null
  UserName: string
  receivedDate: string
  Thumbnail?: string | null
  Cost?: number | null
}
type ServerAssetPage = { Assets?: ServerAsset[]; Category?: string[]; PageCount: number; Total: number }

export type ServerAssetDetail = {
  ResourceModel: string
  ResourceType?: string | null
  ResourceTypeID?: number | string | null
  ResourceTypeDescription: string
  ManufacturerName?: string | null
  /** Details of the asset. The keys are labels, which are shown unchanged. */
  ComponentField?: Record<string, string | number | boolean | null> | null
  ProductPageDescription?: string | null
  /** HTML. */
  Specs?: string | null
  GeneralAssetInfo?: { AcquitionDate?: string | null; WarrantyExpiryDate?: string | null } | null
  Cost?: number | null
  OwnerAccount: string
  Deparment: string
  /** The URLs of the pictures, as a JSON array. */
  Galleries?: string | null
  RequestType?: string | null
  RequestID?: number | string | null
}

export type AssetQuery = {
  keyword: string
  /** From 0. */
  page: number
  limit: number
  orderBy?: string
  categoryType?: string
}

export const WorkingToolApi = declareApi('/integration/api/it', {
  getMyAsset: get(
    'working-tools/asset',
    queryRecord(({ keyword, page, limit, orderBy = 'receivedDate', categoryType = '' }: AssetQuery) => ({
      keyword,
      page,
      pageSize: limit,
      orderBy,
      categoryType,
    })),
  ).returns<Envelope<ServerAssetPage>>(),
  getAssetDetail: get('working-tools/asset/:modelId/:id', path('modelId'), path('id')).returns<
    Envelope<ServerAssetDetail>
  >(),
})

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    WorkingToolApi: typeof WorkingToolApi
  }
}
registerApis({ WorkingToolApi })
