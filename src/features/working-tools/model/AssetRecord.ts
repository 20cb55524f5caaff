import type { AttachmentRecord } from '@/overlays/attachments/AttachmentModel'
import type { ServerAssetDetail } from '../api/WorkingToolApi'

export const IN_USE = 'in-use'

/** One asset, as lists and requests carry it. */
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
  /** Only the detail tells it. */
  typeID?: string
}

export type AssetPage = { data: AssetRecord[]; categories: string[]; page: number; total: number }

export type AssetDetailRecord = ServerAssetDetail & {
  /** Like that of an `AssetRecord`, in the server's own letters. */
  status: string
  thumbnails: AttachmentRecord[]
  requestId?: number | string | null
}

/** What can be asked for an asset, in the order in which it is offered. */
export const ASSET_ACTIONS = ['return', 'transfer', 'lost'] as const
export type AssetAction = (typeof ASSET_ACTIONS)[number]

export const isInUse = ({ status }: AssetRecord) => status === IN_USE
