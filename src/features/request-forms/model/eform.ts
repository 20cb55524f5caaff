import type { NoDaysCode } from '../services/scheduleMessages'

/**
 * Maps a day ("YYYY-MM-DD") to "full", "morning", "afternoon" or "unknown" (neither half). Other values from
 * the server are kept.
 */
export type ShiftMap = Record<string, string>
export type DateRange = { from: string; to: string }

export type LeaveTypeOption = {
  code: string
  /** Maximum number of days per request. Always truthy for a leave type from the server. */
  desc?: number | string
  haveSocietyInsurance: boolean
  /** "half" allows half days. */
  leave_duration_mode?: string
  max_leaves: number
  remaining_leaves: number
  total_leaves: number
  unlimit: boolean
  leaves_taken: number
}

/** The code for work from home in requests that need a leave type. */
export const HOME_OFFICE = 'WH'

export type ScheduleQuery = { leaveTypeCode: string; fromDate: string; toDate: string }
export type ScheduleResult = {
  data: ShiftMap
  /** Text to show to the user. Empty if there are days. */
  errorMessage: string
  /** Why the server returned no days. Missing if it gave no reason, or if the request failed. */
  reason?: NoDaysCode
}

export type WfhSubmission = {
  fromDate: string
  toDate: string
  /** One record for each day. */
  holidays: ShiftMap[]
  /** The labels of the selected reasons, joined by ", ". */
  reason: string
  description: string
}
export type LeaveSubmission = { leaveTypeCode: string } & WfhSubmission

export type SupportFile = { uri: string; name: string; type: string }
export type SupportSubmission = {
  serviceId: string | number
  type: 'support' | 'feedback'
  subject: string
  description: string
  cateName: string
  subCateName: string
  requestType: string
  /** Feedback only: 1 to 5 stars. */
  rating?: number
  attachments?: SupportFile[]
}

/** The data of an asset that the server needs. */
export type SentAsset = {
  id: string | number
  modelId: string | number
  displayName: string
  typeName: string
  typeID?: string
}
export type AssetSubmission = {
  assets: SentAsset[]
  note: string
  /** Absent for a lost asset. */
  reason?: { id: string | number; type: string } | null
}
export type AssetTransfer = AssetSubmission & { transferTo?: { domain: string } | null }
