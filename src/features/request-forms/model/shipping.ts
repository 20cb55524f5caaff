import isEqual from 'react-fast-compare'
import type { RecipientInfo } from '@/features/work'

/** An id as the server sends it. The app only compares ids with each other, so it does not convert them. */
export type Id = string | number

export type ShippingCarrier = { id: Id; name: string }
export type ShippingSite = { id: Id; name: string; address: string; carriers: ShippingCarrier[] }

export type DomesticShippingInfos = {
  /** Initial values for a new form. */
  senderInfo?: { name?: string; tel?: string; siteID?: Id }
  sites?: ShippingSite[]
}

export const SHIPPING_METHOD_KEYS = [
  'express_delivery',
  'urgent_delivery_before_9am',
  'urgent_delivery_same_day',
  'road_transport',
] as const
export type ShippingMethodKey = (typeof SHIPPING_METHOD_KEYS)[number]

export const ADDITIONAL_SERVICE_KEYS = [
  'bubble_wrapping',
  'delivery_notification',
  'enhanced_security_measures',
  'hand_to_recipient_delivery',
  'joint_inspection',
  'value_declaration',
  'wooden_crating',
] as const
export type AdditionalServiceKey = (typeof ADDITIONAL_SERVICE_KEYS)[number]

export type DomesticShippingForm = {
  senderInfo: { name: string; tel: string; siteID?: Id; address?: string }
  shippingDetails: { shippingMethod: string; carrier: Id; payerShipping: 'sender' | 'recipient' }
  /** In the order in which the user has selected them. */
  additionalServices: string[]
  listRecipientInfo: RecipientInfo[]
}

export const INITIAL_DOMESTIC_SHIPPING_FORM: DomesticShippingForm = {
  senderInfo: { address: '', name: '', tel: '' },
  shippingDetails: { carrier: '', payerShipping: 'sender', shippingMethod: 'express_delivery' },
  additionalServices: [],
  listRecipientInfo: [],
}

export const MOST_RECIPIENTS = 50

const typeOf = ({ parcelType }: RecipientInfo) => parcelType || 'document'
const textsOf = ({ name, tel, address }: RecipientInfo) => [name, tel, address].map((text) => text?.trim())

/** Whether both are the same parcel to the same recipient. Only the note may differ. */
export const isSameRecipient = (one: RecipientInfo, other: RecipientInfo) =>
  typeOf(one) === typeOf(other) && textsOf(one).every((text, i) => text === textsOf(other)[i])

const orderOf = ({ shippingDetails, additionalServices, listRecipientInfo }: DomesticShippingForm) => [
  shippingDetails.shippingMethod,
  shippingDetails.payerShipping,
  [...(additionalServices ?? [])].sort(),
  listRecipientInfo?.map((parcel) => [typeOf(parcel), ...textsOf(parcel)]),
]

/**
 * Whether both are requests for the same parcels, sent in the same way. The sender, the carrier and the notes
 * may differ.
 */
export const isSameOrder = (one: DomesticShippingForm, other: DomesticShippingForm) =>
  isEqual(orderOf(one), orderOf(other))

/**
 * The services to show. A collapsed list shows the first three, or only the selected services if it would
 * hide one of them.
 */
export function shownServices(chosen: string[], isExpanded: boolean): readonly AdditionalServiceKey[] {
  if (isExpanded) return ADDITIONAL_SERVICE_KEYS
  const first = ADDITIONAL_SERVICE_KEYS.slice(0, 3)
  const selected = ADDITIONAL_SERVICE_KEYS.filter((key) => chosen.includes(key))
  return selected.every((key) => first.includes(key)) ? first : selected
}

const lengthBetween = (least: number, most: number) => (text: string) =>
  text.length >= least && text.length <= most

const isName = lengthBetween(2, 150)
const isTel = (text: string) => /^\d{7,15}$/.test(text)
const isAddress = lengthBetween(5, 250)

/**
 * Removes the spaces and signs that people type or paste in phone numbers, and the zero in "+84 (0)912". Letters
 * and the signs before an extension or a second number stay, because those digits must not become part of the
 * number.
 */
export const tidyTel = (text: string) =>
  text.replace(/(?<=\+[^(]*)\(0\)/, '').replace(/[^\p{N}\p{L}/,;#]|[^\p{N}\p{L}]+$/gu, '')

const checked = (isFine: (text: string) => boolean) => ({
  required: 'work.requiredField',
  validate: (text?: string | null) => isFine(text ?? '') || 'work.invalidData',
})
const trimmed = (isFine: (text: string) => boolean) => (text: string) => isFine(text.trim())
/** Checks the text as typed, but rejects a text of only spaces. */
const filled = (isFine: (text: string) => boolean) => (text: string) => isFine(text) && text.trim() !== ''

export const SENDER_RULES = { name: checked(trimmed(isName)), tel: checked(trimmed(isTel)) }
export const RECIPIENT_RULES = {
  name: checked(filled(isName)),
  tel: checked(isTel),
  address: checked(filled(isAddress)),
}
