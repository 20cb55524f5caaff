import { type Pen, pick, type Recipe } from '../pen'
import * as say from '../sentences'
import type { Status } from '../tasks'

export type Recipient = {
  name: string
  tel: string
  address: string
  note: string
  parcelType: string
  codeBill: string
  /** The carrier's own name for the status. */
  statusFromAF: string
  allowedCancel: boolean
  allowedEdit: boolean
}

const AT_THE_DESK = ['Open', 'Awaiting Pickup', 'In Progress']
const ON_THE_WAY = ['Awaiting Pickup', 'Picked up', 'Open', 'Cancelled', 'In Progress', 'Returned']

const NAMES = [
  'Ngô Thị Minh Anh',
  'Peter Lindqvist',
  'Siti Nurhaliza Binti Ahmad',
  'Chen Wei',
  'Trần Quốc Bảo',
  'Somchai Prasert',
  'Amara Osei',
  'Nguyễn Hoàng Phương Thảo',
  'Lucía Fernández',
  'Hồ Văn Dũng',
]
const ADDRESSES = [
  '18 Harbour Street, Da Nang',
  '5 Lotus Lane, Hanoi',
  '240 Market Road, Can Tho',
  'Sunrise Building, floor 11, 77 River Boulevard, District 7, Ho Chi Minh City',
  '3 Pine Hill, Da Lat',
]

const recipient = (pen: Pen, i: number, states: string[]): Recipient => {
  const statusFromAF = states[(pen.id + i) % states.length]
  const isHere = AT_THE_DESK.includes(statusFromAF)
  return {
    name: pen.random.pick(NAMES),
    tel: `09${pen.random.int(10_000_000, 99_999_999)}`,
    address: pen.random.pick(ADDRESSES),
    note: i % 3 ? '' : pick(pen, say.COMMENTS),
    parcelType: i % 2 ? 'goods' : 'document',
    codeBill: `PX${pen.id}${String(i).padStart(2, '0')}`,
    statusFromAF,
    allowedCancel: isHere,
    allowedEdit: isHere,
  }
}

/** A parcel at the reception, for its receiver or for a colleague who picks it up. */
export const parcel: Recipe = {
  service: 'AF',
  team: 'workplace',
  write: (pen) => {
    const isForColleague = pen.id % 2 === 0
    return {
      type: ['af_parcel_request', 'Parcel Service'],
      title: 'Parcel',
      description: '',
      metas: {
        RequestID: String(pen.id),
        Category: 'Parcel',
        Subcategory: pen.random.pick(['Box', 'Letter', 'Flowers']),
        Sender: pen.random.pick(['Paper & Pine', 'Aster Devices', 'Grandmother']),
        SenderInfo: 'Front desk, shelf B',
        IsActionReceive: isForColleague ? '0' : '1',
        IsActionDelegate: isForColleague ? '1' : '0',
      },
    }
  },
}

const sentTo = (counts: number[], states: string[]): Recipe => ({
  service: 'AF',
  team: 'workplace',
  isOrder: true,
  write: (pen) => {
    const count = pen.random.pick(counts)
    return {
      type: ['af_postal_request', 'Domestic shipping'],
      title: 'Domestic shipping',
      description: '',
      metas: {
        RequestID: String(pen.id),
        Category: 'Shipping',
        Subcategory: 'Domestic',
        SenderInfo: {
          name: pen.creator.displayName,
          tel: pen.creator.phone.replace(/\D/g, ''),
          address: pen.creator.office,
        },
        PayerShipping: pen.random.pick(['sender', 'recipient']),
        Recipients: Array.from({ length: count }, (_, i) => recipient(pen, i, states)),
        LinkOrderTracking: `https://courier.zuridor.example/track/${pen.id}`,
      },
    }
  },
})

export const shipping = sentTo([1, 3, 6], ON_THE_WAY)

/**
 * The first can be cancelled. The carrier has already started to collect the next two. The last has no QR
 * code yet.
 */
export const SHOWN_PARCELS: [Status, Recipe][] = [
  ['open', sentTo([3], AT_THE_DESK)],
  ['inprogress', sentTo([40], ON_THE_WAY)],
  ['open', sentTo([6], ON_THE_WAY)],
  ['processing', sentTo([1], ['Open'])],
]
