import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import type { ServerAssetDetail } from '../api/WorkingToolApi'

export const IN_USE = 'in-use'

/** One asset, as used by lists and requests. */
export type AssetRecord = {
  /** The asset code. */
  id: string
  modelId: string
  displayName: string
  description: string
  department: string
  type: string
  /** "in-use", or the kind of the request that is being processed: "return", "transfer" or "lost". */
  status: string
  requestId?: number | string | null
  /** The holder's account name. */
  domain: string
  typeName: string
  receivedDate?: string
  thumbnail?: string | null
  /** In VND. */
  cost?: number | null
  /** Set only if the asset comes from the detail screen. */
  typeID?: string
}

export type AssetPage = { data: AssetRecord[]; categories: string[]; page: number; total: number }

export type AssetDetailRecord = ServerAssetDetail & {
  /** Like the status of an `AssetRecord`, but not in lower case. */
  status: string
  thumbnails: AttachmentRecord[]
  requestId?: number | string | null
}

/** The requests that can be made for an asset, in the order of their buttons. */
export const ASSET_ACTIONS = ['return', 'transfer', 'lost'] as const
export type AssetAction = (typeof ASSET_ACTIONS)[number]

export const isInUse = ({ status }: AssetRecord) => status === IN_USE
