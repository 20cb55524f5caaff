import { bodyOf, data, type Routes, refuse } from '../../backend'
import { ownParcel } from '../work/parcelRoutes'
import type { Recipient } from '../work/recipes/parcels'
import { end, fileRequest } from '../work/requests'
import { isOpen } from '../work/tasks'
import { SITES } from './sites'

const PARCELS = '/integration/api/v3/postal'
/** A sender with this phone number has no parcel codes left. */
const SENDER_WITHOUT_CODES = '0900000000'
const MOST_RECIPIENTS = 50

type Sent = Pick<Recipient, 'name' | 'tel' | 'address' | 'note' | 'parcelType'>
type Body = {
  senderInfo: { name: string; tel: string; siteID: string }
  shippingDetails: { carrier: string; payerShipping: string; shippingMethod: string }
  additionalServices: string[]
  listRecipientInfo: (Sent & { codeBill?: string; status?: string })[]
}

const generalMetas = ({ senderInfo, shippingDetails, additionalServices }: Partial<Body>) => ({
  SenderInfo: { ...senderInfo, address: SITES.find(({ id }) => id === senderInfo?.siteID)?.address },
  PayerShipping: shippingDetails?.payerShipping,
  Carrier: shippingDetails?.carrier,
  ShippingMethod: shippingDetails?.shippingMethod,
  AdditionalServices: additionalServices,
})

const sentOf = ({ name, tel, address, note, parcelType }: Sent): Sent => ({
  name,
  tel,
  address,
  note,
  parcelType,
})

/** Routes of the post room: the sites, and requests to send parcels. */
export const shippingRoutes: Routes = (app, backend) => {
  app.get(`${PARCELS}/getDomesticShippingInfos`, (c) => {
    const { displayName, phone, officeKey } = c.get('user')
    return data(c, {
      senderInfo: { name: displayName, tel: phone.replace(/\D/g, ''), siteID: officeKey },
      sites: SITES,
    })
  })

  app.post(`${PARCELS}/createDomesticShipping`, async (c) => {
    const body = await bodyOf<Body>(c)
    const { senderInfo, listRecipientInfo = [] } = body
    if (!senderInfo?.tel || !listRecipientInfo.length || listRecipientInfo.length > MOST_RECIPIENTS) {
      return refuse(c, 400, 'The request is not complete')
    }
    if (senderInfo.tel === SENDER_WITHOUT_CODES) return c.json({ customCode: 'CODE_BILL_LIMITED' }, 400)
    const task = fileRequest(backend, {
      creator: c.get('user'),
      service: 'AF',
      type: ['af_postal_request', 'Domestic shipping'],
      title: 'Domestic shipping',
      waitsFor: backend.state.people.find(({ departmentKey }) => departmentKey === 'workplace'),
      metas: { Category: 'Shipping', Subcategory: 'Domestic', ...generalMetas(body) },
    })
    const Recipients: Recipient[] = listRecipientInfo.map((recipient, i) => ({
      ...sentOf(recipient),
      codeBill: `PX${task.id}${String(i).padStart(2, '0')}`,
      statusFromAF: 'Open',
      allowedCancel: true,
      allowedEdit: true,
    }))
    const LinkOrderTracking = `https://courier.zuridor.example/track/${task.id}`
    task.metas = { ...task.metas, Recipients, LinkOrderTracking }
    return data(c, [{ ID: task.id }])
  })

  app.post(`${PARCELS}/editDomesticShipping`, async (c) => {
    const parcel = ownParcel(backend, c)
    if (parcel instanceof Response) return parcel
    const { task, recipients } = parcel
    const body = await bodyOf<Body>(c)
    const sent = new Map(body.listRecipientInfo?.map((recipient) => [recipient.codeBill, recipient]))
    const isGeneralOpen = recipients.every(({ allowedEdit }) => allowedEdit)
    const Recipients = recipients.map((recipient): Recipient => {
      const change = sent.get(recipient.codeBill)
      if (!change) return recipient
      const next = recipient.allowedEdit ? { ...recipient, ...sentOf(change) } : recipient
      return change.status === 'Cancelled' && recipient.allowedCancel
        ? { ...next, statusFromAF: 'Cancelled', allowedCancel: false, allowedEdit: false }
        : next
    })
    task.metas = { ...task.metas, ...(isGeneralOpen && generalMetas(body)), Recipients }
    const isCancelled = Recipients.every(({ statusFromAF }) => statusFromAF === 'Cancelled')
    if (isOpen(task) && isCancelled) end(backend, task, c.get('user'), 'cancelled')
    return data(c, { id: task.id })
  })
}
