import { mapDataShippingForm, WorkServices } from '@/features/work'
import { isSentSince } from '@/foundation/helpers/isSentSince'
import { wordsOf } from '@/foundation/helpers/richText'
import { currentSession } from '@/foundation/state/session'
import type { AbsenceForm, LeaveForm } from '../model/absence'
import { HOME_OFFICE, type SupportSubmission } from '../model/eform'
import { holdsHalf } from '../model/shifts'
import { type DomesticShippingForm, type Id, isSameOrder } from '../model/shipping'
import { EFormService } from './EFormService'

const NEWEST = 5

const told = new Set<string>()
/**
 * Marks a request whose success was reported to the user. It no longer counts as a match, because the user
 * may send the same content again.
 */
export const markTold = (id: Id) => void told.add(String(id))

async function newestRequests(since: number) {
  // A new request can be queued at first, and then is not among the open ones.
  const page = await WorkServices.getRequestList({ status: 'all', keyWord: '', page: 0, pageSize: NEWEST })
  if (!page) throw new Error('The list of requests could not be read')
  return page.data.filter(({ id, createdDate }) => isSentSince(createdDate, since) && !told.has(String(id)))
}

/** A saved parcel request, as values of the form. */
export const askSavedParcels = async (taskID: number) =>
  mapDataShippingForm(await WorkServices.getDomesticShippingDetailById({ taskID })) as DomesticShippingForm

/** Returns the id of a recent request for the same parcels. */
export async function findParcels(sent: DomesticShippingForm, since: number) {
  for (const { id, type } of await newestRequests(since)) {
    if (type.value !== 'af_postal_request') continue
    if (!isSameOrder(sent, await askSavedParcels(id))) continue
    markTold(id)
    return id as Id
  }
  return undefined
}

type Asked = Pick<SupportSubmission, 'subject' | 'description'>

/**
 * The support requests that the server has accepted in each session. They are stored by content and time,
 * because the response contains no id.
 */
const accepted = new WeakMap<object, { words: string; at: number }[]>()
const acceptedNow = () => accepted.get(currentSession()) ?? []

export const markSupportAsked = ({ subject, description }: Asked) =>
  void accepted.set(currentSession(), [
    ...acceptedNow(),
    { words: wordsOf(subject, description), at: Date.now() },
  ])

/** Whether the server has more requests with this content than it has confirmed to the app. */
export async function isSupportAsked({ subject, description }: Asked, since: number) {
  const words = wordsOf(subject, description)
  const same = (await newestRequests(since)).filter((each) => wordsOf(each.title, each.description) === words)
  const known = acceptedNow().filter((each) => each.words === words && isSentSince(each.at, since))
  if (same.length <= known.length) return false
  markTold(same[0].id)
  return true
}

const HALVES = ['morning', 'afternoon'] as const

/**
 * Whether none of the requested days is available any more. They were available when the user chose them, so
 * the request must have arrived.
 */
export async function areDaysTaken({ date, holidays, leaveType }: AbsenceForm & Partial<LeaveForm>) {
  const schedule = await EFormService.getSchedule({
    leaveTypeCode: leaveType?.code ?? HOME_OFFICE,
    fromDate: date.from,
    toDate: date.to,
  })
  if (schedule.reason) return schedule.reason === 'EXISTS'
  if (schedule.errorMessage) throw new Error('The schedule could not be read')
  const isFree = (shift: string, left: string) =>
    shift === left || HALVES.some((half) => holdsHalf(shift, half) && holdsHalf(left, half))
  return !Object.entries(holidays).some(
    ([day, shift]) => shift !== 'unknown' && isFree(shift, schedule.data[day]),
  )
}
