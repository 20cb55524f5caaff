import { ConfigApi } from '@/foundation/personalization/ConfigApi'
import { UtilApi } from '@/foundation/utils/UtilApi'

/**
 * The API objects of all features by name. A feature adds its own to this type (`declare module`) and to the
 * registry (`registerApis`), so that this module does not import any feature.
 */
export interface ApiRegistry {
  UtilApi: typeof UtilApi
  ConfigApi: typeof ConfigApi
}

export const apis = { UtilApi, ConfigApi } as ApiRegistry

export const registerApis = (members: Partial<ApiRegistry>) => void Object.assign(apis, members)
