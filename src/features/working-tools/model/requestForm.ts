import type { UserOverviewRecord } from '@/features/profiles'
import type { AssetRecord } from './AssetRecord'

export type Reason = { id: number; type: string }

export const RETURN_REASON_TYPES: Reason[] = [
  { id: 1, type: 'Broken' },
  { id: 2, type: 'NoLongerUse' },
  { id: 3, type: 'NotMeetRequirement' },
  { id: 4, type: 'Other' },
]

export const TRANSFER_REASON_TYPES: Reason[] = [
  { id: 1, type: 'ChangeUser' },
  { id: 2, type: 'ChangeManager' },
  { id: 3, type: 'Other' },
]

/** A user from the people search. `domain` is the account name. */
export type Recipient = UserOverviewRecord & { domain: string }

export type RequestForm = {
  /** Not used for lost assets. */
  reason?: Reason | null
  /** The colleague who receives the assets. Only used for transfers. */
  transferTo?: Recipient | null
  note: string
  assets: AssetRecord[]
}

export const INITIAL_LOST_ASSET_REQUEST: RequestForm = { note: '', assets: [] }
export const INITIAL_RETURN_ASSET_REQUEST: RequestForm = { reason: null, note: '', assets: [] }
export const INITIAL_TRANSFER_ASSET_REQUEST: RequestForm = {
  reason: null,
  transferTo: null,
  note: '',
  assets: [],
}

export const MOST_LETTERS = 1000
