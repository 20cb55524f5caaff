import { translate } from '@/design-system/text/translate'
import { orElse } from '@/foundation/helpers/orElse'
import { AppError } from '@/foundation/http/AppError'
import type { ApiAnswer } from '@/foundation/http/apiClient'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { i18n } from '@/i18n/i18n'
import type { TextKey } from '@/i18n/textKeys'
import { type AssetBody, EFormApi, type ServerLeaveType, type ServerSchedule } from '../api/EFormApi'
import {
  type AssetSubmission,
  type AssetTransfer,
  HOME_OFFICE,
  type LeaveSubmission,
  type LeaveTypeOption,
  type ScheduleQuery,
  type ScheduleResult,
  type SupportSubmission,
  type WfhSubmission,
} from '../model/eform'
import { classifyEFormNoContentMessage, mapEFormErrToI18n } from './scheduleMessages'

const NO_CONTENT = 'No Content-'

const isOffered = ({ code, leaves_taken, total_leaves, unlimit }: ServerLeaveType) =>
  (leaves_taken !== total_leaves || unlimit === true) && i18n.exists('work.leaveTypeCode', { context: code })

const toOption = (raw: ServerLeaveType): LeaveTypeOption => ({
  code: raw.code,
  desc: raw.max_leaves || '0',
  haveSocietyInsurance: raw.have_social_insurance ?? false,
  leave_duration_mode: raw.leave_duration_mode,
  max_leaves: raw.max_leaves ?? 0,
  remaining_leaves: raw.remaining_leaves ?? 0,
  total_leaves: raw.total_leaves ?? 0,
  unlimit: raw.unlimit ?? false,
  leaves_taken: raw.leaves_taken ?? 0,
})

/** If the message is only the prefix, the reason is in the warning. */
const reasonOf = ({ message, warning_msg }: ServerSchedule) =>
  (message === NO_CONTENT && warning_msg) || message || warning_msg || ''

const join = (...texts: string[]) => texts.filter(Boolean).join(', ')

function toAssetBody({ assets, note, reason }: AssetSubmission, reasonTypes?: TextKey): AssetBody {
  const why = reasonTypes && reason ? translate(reasonTypes, { context: reason.type }) : undefined
  return {
    note: why ? `${why}, ${note}` : note,
    listAssets: assets.map(({ displayName, modelId, id, typeName, typeID }) => ({
      AssetModel: displayName,
      AssetModelID: String(modelId),
      AssetName: id,
      AssetType: typeName,
      AssetTypeID: typeID,
    })),
  }
}

/** The server can reject a request with a successful status and the payload `false`. */
async function accepted(call: Promise<ApiAnswer<any>>) {
  const answer = await call
  if (answer.data?.data === false) throw new AppError('create request failed')
  return answer
}

/** Rejects on an error, while `getLeaveTypeList` returns an empty list. */
export async function fetchLeaveTypes(): Promise<LeaveTypeOption[]> {
  const { data } = await EFormApi.getListLeaveRequestType()
  return data[0].data.filter(isOffered).map(toOption)
}

/** Sends requests for leave, work from home, support and assets. */
export const EFormService = {
  getLeaveTypeList: orElse<LeaveTypeOption[]>([])(fetchLeaveTypes),

  /** Never rejects. `errorMessage` tells why there are no days. */
  async getSchedule(query: ScheduleQuery): Promise<ScheduleResult> {
    try {
      const { data: answer } = await EFormApi.getScheduleListDay(query)
      if (!Array.isArray(answer)) throw new Error('The schedule is no list')
      const [schedule] = answer
      const days = schedule.data as NonNullable<ServerSchedule['data']>
      if (days.length > 0) {
        return { data: Object.fromEntries(days.map(({ date, status }) => [date, status])), errorMessage: '' }
      }
      const { code, cleanText } = classifyEFormNoContentMessage(reasonOf(schedule))
      const errorMessage = mapEFormErrToI18n(i18n, code, cleanText)
      return { data: {}, errorMessage, reason: cleanText ? code : undefined }
    } catch {
      return { data: {}, errorMessage: translate('general.somethingWentWrong') }
    }
  },

  async submitLeaveRequest({ reason, ...input }: LeaveSubmission): Promise<true> {
    const body = { ...input, description: join(reason, input.description) }
    const { description, toDate, fromDate, holidays } = body
    const { status, data } = await accepted(
      body.leaveTypeCode === HOME_OFFICE
        ? EFormApi.submitWFHRequest({ description, toDate, fromDate, holidays })
        : EFormApi.submitLeaveRequest(body),
    )
    if (status !== 200 || !data) throw new Error('create leave request failed')
    return true
  },

  async submitWFHRequest(input: WfhSubmission): Promise<true> {
    const description = join(input.reason, input.description)
    await accepted(EFormApi.submitWFHRequest({ ...input, description }))
    return true
  },

  async submitSupportRequest(input: SupportSubmission): Promise<true> {
    await accepted(EFormApi.submitSupportRequest(input))
    return true
  },

  async submitReturnAssetRequest(input: AssetSubmission): Promise<true> {
    const body = toAssetBody(input, 'workingTool.returnForm.reasonTypes')
    await accepted(EFormApi.submitReturnAssetRequest(body))
    return true
  },

  /** Returns false without sending anything if there is no recipient. */
  async submitTransferAssetRequest({ transferTo, ...input }: AssetTransfer): Promise<boolean> {
    if (!transferTo) return false
    const body = toAssetBody(input, 'workingTool.transferForm.reasonTypes')
    await accepted(EFormApi.submitTransferAssetRequest({ ...body, transferTo: transferTo.domain }))
    return true
  },

  async submitLostAssetRequest({ assets, note }: AssetSubmission): Promise<true> {
    await accepted(EFormApi.submitLostAssetRequest(toAssetBody({ assets, note })))
    return true
  },
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    EFormService: typeof EFormService
  }
}
registerServices({ EFormService })
