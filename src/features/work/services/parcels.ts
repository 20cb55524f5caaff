import type { DomesticShippingForm } from '../api/serverRecords'

/** One recipient of a parcel request, that is one parcel. */
export type RecipientInfo = {
  name?: string | null
  tel?: string | null
  address?: string | null
  /** For the carrier. */
  note?: string | null
  /** "document" or "goods". */
  parcelType?: string | null
  /** The carrier's number of the parcel. */
  codeBill?: string | null
  /** How far the parcel is, in the carrier's words. */
  statusFromAF?: string | null
  allowedCancel?: boolean
  allowedEdit?: boolean
}

/** A recipient with its place in the request. */
export type RecipientEntry = [place: string, recipient: RecipientInfo]

/** What a stored parcel request holds; the form reads `taskInfo` by itself. */
export type ShippingDetail = {
  senderInfo?: Record<'name' | 'siteID' | 'tel', unknown>
  shippingDetails?: DomesticShippingForm['shippingDetails']
  additionalServices?: unknown
  recipientsInfo?: RecipientInfo[]
  taskInfo?: unknown
}

/** The carrier's words for how far a parcel is. They are compared, never shown. */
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

/** A stored request as the form of parcels holds it. */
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

/** The recipients as an edited request sends them. */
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

/** The tabs of a long list of recipients. What is in progress shows under "All" alone. */
const TAB_STATUSES = ['open', 'awaitingPickup', 'pickedUp', 'cancelled'] as const

export type RecipientTab = 'all' | (typeof TAB_STATUSES)[number]

/** Sorts the recipients whose name, number or parcel holds the searched text into the tabs. */
export function groupRecipients(entries: RecipientEntry[], search: string) {
  const query = search.trim().toLowerCase()
  const holds = (value: unknown) =>
    String(value ?? '')
      .toLowerCase()
      .includes(query)
  const all = entries.filter(([, { name, tel, codeBill }]) => [name, tel, codeBill].some(holds))
  const groups: [RecipientTab, RecipientEntry[]][] = TAB_STATUSES.map((key) => {
    const wanted = POSTAL_STATUS[key].toLowerCase()
    return [key, all.filter(([, { statusFromAF }]) => String(statusFromAF ?? '').toLowerCase() === wanted)]
  })
  return Object.fromEntries([['all', all], ...groups]) as Record<RecipientTab, RecipientEntry[]>
}
