import { pick, type Recipe } from '../pen'
import * as say from '../sentences'

const PARCEL_STATES = ['Awaiting Pickup', 'Picked up', 'Open', 'Cancelled', 'In Progress', 'Returned']

export const parcel: Recipe = {
  service: 'AF',
  team: 'workplace',
  write: (pen) => ({
    type: ['af_parcel_request', 'Parcel Service'],
    title: 'Parcel',
    description: '',
    metas: {
      RequestID: String(pen.id),
      Category: 'Parcel',
      Subcategory: pen.random.pick(['Box', 'Letter', 'Flowers']),
      Sender: pen.random.pick(['Paper & Pine', 'Aster Devices', 'Grandmother']),
      SenderInfo: 'Front desk, shelf B',
      IsActionReceive: '1',
      IsActionDelegate: '0',
    },
  }),
}

export const shipping: Recipe = {
  service: 'AF',
  team: 'workplace',
  isOrder: true,
  write: (pen) => {
    const count = pen.random.pick([1, 3, 6])
    const recipients = Array.from({ length: count }, (_, i) => ({
      name: pen.random.pick([
        'Ngô Thị Minh Anh',
        'Peter Lindqvist',
        'Siti Nurhaliza Binti Ahmad',
        'Chen Wei',
      ]),
      tel: `09${pen.random.int(10_000_000, 99_999_999)}`,
      address: pen.random.pick([
        '18 Harbour Street, Da Nang',
        '5 Lotus Lane, Hanoi',
        '240 Market Road, Can Tho',
      ]),
      note: i % 3 ? '' : pick(pen, say.COMMENTS),
      parcelType: i % 2 ? 'goods' : 'document',
      codeBill: `PX${pen.id}${String(i).padStart(2, '0')}`,
      statusFromAF: PARCEL_STATES[(pen.id + i) % PARCEL_STATES.length],
      allowedCancel: true,
      allowedEdit: true,
    }))
    return {
      type: ['af_postal_request', 'Domestic shipping'],
      title: 'Domestic shipping',
      description: '',
      metas: {
        RequestID: String(pen.id),
        Category: 'Shipping',
        Subcategory: 'Domestic',
        SenderInfo: { name: pen.creator.displayName, tel: pen.creator.phone, address: pen.creator.office },
        PayerShipping: pen.random.pick(['sender', 'recipient']),
        Recipients: recipients,
        LinkOrderTracking: `https://courier.zuridor.example/track/${pen.id}`,
      },
    }
  },
}
