import { foldForSearch } from '@/foundation/helpers/plainText'
import type { DomesticShippingForm } from '../api/serverRecords'

/** One recipient of a parcel request, that is one parcel. */
export type RecipientInfo = {
  name?: string | null
  tel?: string | null
  address?: string | null
  /** A note for the carrier. */
  note?: string | null
  /** "document" or "goods". */
  parcelType?: string | null
  /** The carrier's number of the parcel. */
  codeBill?: string | null
  /** The status of the parcel, in the carrier's words. */
  statusFromAF?: string | null
  allowedCancel?: boolean
  allowedEdit?: boolean
}

/** A recipient with its index in the request. */
export type RecipientEntry = [place: string, recipient: RecipientInfo]

/** A stored parcel request. The form reads `taskInfo` itself. */
export type ShippingDetail = {
  senderInfo?: Record<'name' | 'siteID' | 'tel', unknown>
  shippingDetails?: DomesticShippingForm['shippingDetails']
  additionalServices?: unknown
  recipientsInfo?: RecipientInfo[]
  taskInfo?: unknown
}

/** The carrier's texts for the status of a parcel. They are only compared, never shown. */
export const POSTAL_STATUS = {
  awaitingPickup: 'Awaiting Pickup',
  pickedUp: 'Picked up',
  open: 'Open',
  cancelled: 'Cancelled',
  inprogress: 'In Progress',
} as const

export type PostalStatus = keyof typeof POSTAL_STATUS | 'unknown'

const keyOfStatus = new Map(
  Object.entries(POSTAL_STATUS).map(([key, text]) => [text.toLowerCase(), key as PostalStatus]),
)

export const normalizeStatus = (text?: string | null): PostalStatus =>
  keyOfStatus.get((text ?? '').trim().toLowerCase()) ?? 'unknown'

/** Converts a stored parcel request to the values of the shipping form. */
export const mapDataShippingForm = ({
  senderInfo,
  shippingDetails,
  additionalServices,
  recipientsInfo,
}: ShippingDetail): DomesticShippingForm => ({
  senderInfo: { name: senderInfo?.name, siteID: senderInfo?.siteID, tel: senderInfo?.tel },
  shippingDetails: {
    carrier: shippingDetails?.carrier,
    payerShipping: shippingDetails?.payerShipping,
    shippingMethod: shippingDetails?.shippingMethod,
  },
  additionalServices,
  listRecipientInfo: recipientsInfo,
})

const trimmed = (text?: string | null) => (text ?? '').trim()

/** Converts the recipients for saving an edited request. */
export function formatRecipientsForEditPost(recipients: unknown) {
  if (!Array.isArray(recipients)) return []
  return recipients.map(
    ({ name, tel, address, codeBill, note, parcelType, statusFromAF }: RecipientInfo) => ({
      name: trimmed(name),
      tel: trimmed(tel),
      address: trimmed(address),
      codeBill: trimmed(codeBill),
      note: trimmed(note),
      parcelType,
      ...(trimmed(statusFromAF) && { status: trimmed(statusFromAF) }),
    }),
  )
}

/**
 * The statuses that have their own tab in the list of recipients. Parcels in progress appear only under
 * "All".
 */
const TAB_STATUSES = ['open', 'awaitingPickup', 'pickedUp', 'cancelled'] as const

export type RecipientTab = 'all' | (typeof TAB_STATUSES)[number]

/** Filters the recipients by name, phone number or parcel number, and groups them by tab. */
export function groupRecipients(entries: RecipientEntry[], search: string) {
  const query = foldForSearch(search)
  const holds = (value: unknown) => foldForSearch(String(value ?? '')).includes(query)
  // Phone numbers are stored without the spaces with which people write them.
  const isTel = (tel: unknown) => String(tel ?? '').includes(query.replace(/\s/g, ''))
  const all = entries.filter(([, { name, tel, codeBill }]) => [name, tel, codeBill].some(holds) || isTel(tel))
  const groups: [RecipientTab, RecipientEntry[]][] = TAB_STATUSES.map((key) => {
    const wanted = POSTAL_STATUS[key].toLowerCase()
    return [key, all.filter(([, { statusFromAF }]) => String(statusFromAF ?? '').toLowerCase() === wanted)]
  })
  return Object.fromEntries([['all', all], ...groups]) as Record<RecipientTab, RecipientEntry[]>
}
