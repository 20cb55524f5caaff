import { apiClient } from '@/foundation/http/apiClient'
import { createForm } from '@/foundation/http/createForm'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type { LeaveSubmission, ScheduleQuery, SupportSubmission, WfhSubmission } from '../model/eform'

export type ServerLeaveType = {
  code: string
  max_leaves?: number
  leaves_taken?: number
  remaining_leaves?: number
  total_leaves?: number
  unlimit?: boolean
  have_social_insurance?: boolean
  leave_duration_mode?: string
}
export type ServerSchedule = {
  data?: { date: string; status: string }[]
  message?: string
  warning_msg?: string
}

type AssetLine = {
  AssetModel: string
  AssetModelID: string
  AssetName: string | number
  AssetType: string
  AssetTypeID?: string
}
export type AssetBody = { note: string; listAssets: AssetLine[] }

const HR = '/integration/api/hr'
const ASSET = '/integration/api/it/working-tools/asset'

export const EFormApi = {
  getListLeaveRequestType: () => apiClient.get<{ data: ServerLeaveType[] }[]>(`${HR}/getLeaveRequestType`),
  getScheduleListDay: (params: ScheduleQuery) =>
    apiClient.get<ServerSchedule[]>(`${HR}/getScheduleListDay`, { params }),

  submitLeaveRequest: (body: Omit<LeaveSubmission, 'reason'>) => apiClient.post(`${HR}/leaveRegister`, body),
  submitWFHRequest: (body: Omit<WfhSubmission, 'reason'> & { reason?: string }) =>
    apiClient.post(`${HR}/workFromHomeRegister`, body),

  async submitSupportRequest(input: SupportSubmission) {
    const form = await createForm([
      ['serviceId', input.serviceId],
      ['type', input.type],
      ['subject', input.subject],
      ['description', input.description],
      ['cate', input.cateName],
      ['subCate', input.subCateName],
      ['requestType', input.requestType],
      ['attachments', input.attachments],
      ['rate', input.rating || undefined],
    ])
    return apiClient.postForm('/integration/api/support-center/createRequest', form, {
      headers: { accept: 'application/json', 'content-type': 'multipart/form-data' },
    })
  },

  submitReturnAssetRequest: (body: AssetBody) => apiClient.post(`${ASSET}/return`, body),
  submitTransferAssetRequest: (body: AssetBody & { transferTo: string }) =>
    apiClient.post(`${ASSET}/transfer`, body),
  submitLostAssetRequest: (body: AssetBody) => apiClient.post(`${ASSET}/lost`, body),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    EFormApi: typeof EFormApi
  }
}
registerApis({ EFormApi })
