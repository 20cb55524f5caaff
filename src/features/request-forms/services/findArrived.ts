import { translate } from '@/design-system/text/translate'
import { WorkServices } from '@/features/work'
import { isSentSince } from '@/foundation/helpers/isSentSince'
import { decodeHtmlToMessage } from '@/foundation/helpers/richText'
import type { AbsenceForm, LeaveForm } from '../model/absence'
import { HOME_OFFICE, type SupportSubmission } from '../model/eform'
import { type DomesticShippingForm, type Id, isSameRecipient } from '../model/shipping'
import { EFormService } from './EFormService'

const NEWEST = 5

async function newestRequests(since: number) {
  const page = await WorkServices.getRequestList({ status: 'open', keyWord: '', page: 0, pageSize: NEWEST })
  return (page?.data ?? []).filter(({ createdDate }) => isSentSince(createdDate, since))
}

/** The id of a request that sends the same parcels. */
export async function findParcels({ listRecipientInfo: sent }: DomesticShippingForm, since: number) {
  for (const { id, type } of await newestRequests(since)) {
    if (type.value !== 'af_postal_request') continue
    const { recipientsInfo: taken = [] } = await WorkServices.getDomesticShippingDetailById({ taskID: id })
    const isSame = taken.length === sent.length && sent.every((one, i) => isSameRecipient(one, taken[i]))
    if (isSame) return id as Id
  }
  return undefined
}

/** The server sets lines and blanks in its own way. */
const wordsOf = (text?: string | null) => decodeHtmlToMessage(text).replace(/\s/g, '')

/** Whether a service has been asked the same. */
export async function isSupportAsked({ subject, description }: SupportSubmission, since: number) {
  const text = wordsOf(description)
  const requests = await newestRequests(since)
  return requests.some((each) => each.title === subject && wordsOf(each.description) === text)
}

/** Whether the days, which were free when they were asked for, no longer are. */
export async function areDaysTaken({ date, leaveType }: AbsenceForm & Partial<LeaveForm>) {
  const { errorMessage } = await EFormService.getSchedule({
    leaveTypeCode: leaveType?.code ?? HOME_OFFICE,
    fromDate: date.from,
    toDate: date.to,
  })
  return errorMessage === translate('work.leaveScreen.existsRegister')
}
