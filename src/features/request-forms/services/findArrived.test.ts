import { WorkServices } from '@/features/work'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { openAbsence } from '../model/absence'
import { type DomesticShippingForm, INITIAL_DOMESTIC_SHIPPING_FORM } from '../model/shipping'
import { EFormService } from './EFormService'
import { areDaysTaken, findParcels, isSupportAsked, markSupportAsked, markTold } from './findArrived'

const backend = withLocalBackend()
beforeEach(() => backend.signIn('linh.nguyen'))

test.each([
  ['parcels', '/integration/api/zuridor/task', () => findParcels(INITIAL_DOMESTIC_SHIPPING_FORM, 0)],
  [
    'support',
    '/integration/api/zuridor/task',
    () => isSupportAsked({ subject: 'Support', description: 'Help' }, 0),
  ],
  ['days', '/integration/api/hr/getScheduleListDay', () => areDaysTaken(openAbsence())],
])('a failed lookup rejects, instead of reporting that nothing has arrived: %s', async (_, path, find) => {
  await backend.fail({ path, kind: 500 })
  await expect(find()).rejects.toThrow('could not be read')
})

test('areDaysTaken returns true for the half of a day that is already registered', async () => {
  // A Wednesday in March of next year: a full working day without absences in the seed data.
  const day = new Date(Date.UTC(new Date().getUTCFullYear() + 1, 2, 8))
  day.setUTCDate(8 + ((10 - day.getUTCDay()) % 7))
  const date = day.toISOString().slice(0, 10)
  const form = (shift: string) => ({
    ...openAbsence(),
    date: { from: date, to: date },
    holidays: { [date]: shift },
  })
  const taken = () => Promise.all(['morning', 'afternoon', 'full'].map((shift) => areDaysTaken(form(shift))))

  expect(await taken()).toEqual([false, false, false])
  const holidays = [{ [date]: 'morning' }]
  await EFormService.submitWFHRequest({ fromDate: date, toDate: date, holidays, reason: '', description: '' })
  expect(await taken()).toEqual([true, false, false])
})

async function approveNewest() {
  const page = await WorkServices.getRequestList({ status: 'open', keyWord: '', page: 0, pageSize: 1 })
  const { id, assignTo } = page!.data[0]
  await backend.signIn(assignTo.domain!)
  expect(await WorkServices.approveTask({ taskId: Number(id) })).toBe(true)
  await backend.signIn('linh.nguyen')
}

test('a request already reported as sent does not match a later one with the same content', async () => {
  const since = Date.now()
  const recipient = { name: 'Lan', tel: '0901234567', address: '5 Lotus Lane' }
  const parcels: DomesticShippingForm = {
    ...INITIAL_DOMESTIC_SHIPPING_FORM,
    senderInfo: { name: 'Linh', tel: '0911111111' },
    listRecipientInfo: [recipient],
  }
  const sendParcels = async () => (await WorkServices.createDomesticShipping(parcels))[0].ID
  markTold(await sendParcels())
  expect(await findParcels(parcels, since)).toBeUndefined()
  const second = await sendParcels()
  const { shippingDetails } = parcels
  for (const change of [
    { additionalServices: ['wooden_crating'] },
    { shippingDetails: { ...shippingDetails, payerShipping: 'recipient' as const } },
    { shippingDetails: { ...shippingDetails, shippingMethod: 'road_transport' } },
  ]) {
    expect(await findParcels({ ...parcels, ...change }, since)).toBeUndefined()
  }
  expect(await findParcels(parcels, since)).toBe(second)
  expect(await findParcels(parcels, since)).toBeUndefined()

  const words = { subject: 'Support for the Canteen service', description: 'Too <salty>' }
  const ask = () =>
    EFormService.submitSupportRequest({
      ...words,
      serviceId: 1,
      type: 'support',
      cateName: '',
      subCateName: '',
      requestType: 'Raise a question',
    })
  await ask()
  markSupportAsked(words)
  expect(await isSupportAsked(words, since)).toBe(false)
  await ask()
  // A request also matches if it is not open, for example because it is still queued.
  await approveNewest()
  expect(await isSupportAsked(words, since)).toBe(true)
  expect(await isSupportAsked(words, since)).toBe(false)
})
