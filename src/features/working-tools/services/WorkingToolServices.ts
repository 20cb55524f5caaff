import { orElse } from '@/foundation/helpers/orElse'
import { getRandomString } from '@/foundation/helpers/plainText'
import { GoneError } from '@/foundation/http/isMissing'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import { type AssetQuery, WorkingToolApi } from '../api/WorkingToolApi'
import {
  type AssetAction,
  type AssetDetailRecord,
  type AssetPage,
  type AssetRecord,
  IN_USE,
} from '../model/AssetRecord'
import { WorkingToolHelper } from './WorkingToolHelper'

const NO_ASSETS: AssetPage = { data: [], categories: [], page: 0, total: 0 }

function toThumbnail(path: string): AttachmentRecord {
  const suffix = getRandomString()
  return {
    id: `image-attachment-id-${suffix}`,
    filename: `image-attachment-${suffix}`,
    path,
    origin: 'network',
    type: 'image',
  }
}

/** Fails when nobody could say what the person has. */
export async function askMyAssets(query: AssetQuery): Promise<AssetPage> {
  const { data } = (await WorkingToolApi.getMyAsset(query)).data
  if (!data?.Assets) throw new Error('The answer has no assets')
  return {
    data: data.Assets.map(WorkingToolHelper.formatAsset),
    categories: data.Category ?? [],
    page: data.PageCount,
    total: data.Total,
  }
}

/** Whether a request of this kind is being processed for all of them. */
export async function areAsked(kind: AssetAction, assets: AssetRecord[]) {
  const { data } = await askMyAssets({ page: 0, limit: 30, keyword: '' })
  return assets.every(({ id }) => data.some((asset) => asset.id === id && asset.status === kind))
}

/** Fails with a `GoneError` when the person has no such asset. */
export async function askAsset({ modelId, id }: { modelId: string; id: string }): Promise<AssetDetailRecord> {
  const { data } = (await WorkingToolApi.getAssetDetail(modelId, id)).data
  if (!data) throw new GoneError('The answer has no asset')
  const pictures: string[] = data.Galleries ? JSON.parse(data.Galleries) : []
  return {
    ...data,
    status: data.RequestType ?? IN_USE,
    thumbnails: pictures.map(toThumbnail),
    requestId: data.RequestID,
  }
}

/** Neither call ever fails: they give an empty page, and nothing. */
export const WorkingToolServices = {
  getMyAsset: orElse(NO_ASSETS)(askMyAssets),

  getAssetDetail: orElse(undefined)(askAsset),
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    WorkingToolServices: typeof WorkingToolServices
  }
}
registerServices({ WorkingToolServices })
