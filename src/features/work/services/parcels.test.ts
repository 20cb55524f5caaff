import {
  formatRecipientsForEditPost,
  groupRecipients,
  mapDataShippingForm,
  normalizeStatus,
  type RecipientEntry,
} from './parcels'

test.each([
  ['  awaiting PICKUP ', 'awaitingPickup'],
  ['In Progress', 'inprogress'],
  ['Picked up', 'pickedUp'],
  ['Delivered', 'unknown'],
  ['', 'unknown'],
  [undefined, 'unknown'],
])('the carrier status %j is read as %s', (text, status) => {
  expect(normalizeStatus(text)).toBe(status)
})

test('recipients are grouped into tabs by carrier status, and a search filters all tabs', () => {
  const entries = [
    { name: 'Minh Anh', tel: '0901', codeBill: 'PX1', statusFromAF: 'OPEN' },
    { name: 'Chen Wei', tel: '0902', codeBill: 'PX2', statusFromAF: ' Open' },
    { name: 'Lucía', tel: '0903', codeBill: 'PX3', statusFromAF: 'In Progress' },
    { codeBill: 'PX31', statusFromAF: 'Cancelled' },
    { name: 'Siti' },
  ].map((recipient, place): RecipientEntry => [String(place), recipient])
  const places = (search: string) =>
    Object.fromEntries(
      Object.entries(groupRecipients(entries, search)).map(([tab, found]) => [
        tab,
        found.map(([place]) => place).join(),
      ]),
    )
  const none = { open: '', awaitingPickup: '', pickedUp: '', cancelled: '' }
  expect(places('')).toEqual({ ...none, all: '0,1,2,3,4', open: '0', cancelled: '3' })
  expect(places(' px3 ')).toEqual({ ...none, all: '2,3', cancelled: '3' })
  expect(places('MINH')).toEqual({ ...none, all: '0', open: '0' })
  expect(places('09 02')).toEqual({ ...none, all: '1' })
})

test('a stored parcel fills the form, and is saved trimmed and without server-only fields', () => {
  const recipient = {
    name: ' Minh ',
    note: '  ',
    parcelType: 'goods',
    statusFromAF: ' Open ',
    allowedEdit: true,
  }
  const form = mapDataShippingForm({
    senderInfo: { name: 'Linh', siteID: 'hcm', tel: '1', address: 'Riverside' } as never,
    shippingDetails: { carrier: 'c', payerShipping: 'sender', shippingMethod: 'm' },
    additionalServices: ['x'],
    recipientsInfo: [recipient],
    taskInfo: {},
  })
  expect(form).toEqual({
    senderInfo: { name: 'Linh', siteID: 'hcm', tel: '1' },
    shippingDetails: { carrier: 'c', payerShipping: 'sender', shippingMethod: 'm' },
    additionalServices: ['x'],
    listRecipientInfo: [recipient],
  })
  const sent = { name: 'Minh', tel: '', address: '', codeBill: '', note: '', parcelType: 'goods' }
  expect(formatRecipientsForEditPost([recipient, { ...recipient, statusFromAF: ' ' }])).toEqual([
    { ...sent, status: 'Open' },
    sent,
  ])
  expect(formatRecipientsForEditPost('none')).toEqual([])
})
