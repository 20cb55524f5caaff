import { orElse } from '@/foundation/helpers/orElse'
import { getRandomString } from '@/foundation/helpers/plainText'
import { readEach } from '@/foundation/helpers/readEach'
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

/** Rejects if the request fails. Assets that cannot be read are skipped. */
export async function askMyAssets(query: AssetQuery): Promise<AssetPage> {
  const { data } = (await WorkingToolApi.getMyAsset(query)).data
  if (!data) throw new Error('The answer has no data')
  return {
    data: readEach(data.Assets ?? [], WorkingToolHelper.formatAsset),
    categories: data.Category ?? [],
    page: data.PageCount,
    total: data.Total,
  }
}

/** Whether all these assets have a pending request of this kind. */
export async function areAsked(kind: AssetAction, assets: AssetRecord[]) {
  const { data } = await askMyAssets({ page: 0, limit: 30, keyword: '' })
  return assets.every(({ id }) => data.some((asset) => asset.id === id && asset.status === kind))
}

/** Rejects with a `GoneError` if the user has no such asset. */
export async function askAsset({ modelId, id }: { modelId: string; id: string }): Promise<AssetDetailRecord> {
  const { data, error } = (await WorkingToolApi.getAssetDetail(modelId, id)).data
  if (!data) throw error ? new Error('The server refused the call') : new GoneError('The answer has no asset')
  // An asset with unreadable pictures has none.
  const thumbnails = readEach([data.Galleries ?? ''], (text) =>
    (JSON.parse(text) as string[]).map(toThumbnail),
  ).flat()
  return {
    ...data,
    status: data.RequestType ?? IN_USE,
    thumbnails,
    requestId: data.RequestID,
  }
}

/** These functions never reject: on an error they return an empty page or undefined. */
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
