import type { Context } from 'hono'
import { type AppEnv, type Backend, bodyOf, data, type Routes, refuse } from '../../backend'
import type { Recipient } from './recipes/parcels'
import { end } from './requests'
import { tasksOf } from './seed'
import { isOpen } from './tasks'

const PARCELS = '/integration/api/v3/postal'

/** The shipping request in the query, if the user is its sender. */
export function ownParcel(backend: Backend, c: Context<AppEnv>) {
  const id = Number(c.req.query('taskID'))
  const task = tasksOf(backend).find((each) => each.id === id && each.type[0] === 'af_postal_request')
  if (!task) return refuse(c, 404, 'There is no such parcel')
  if (task.creator !== c.get('user')) return refuse(c, 403, 'This parcel belongs to somebody else')
  return { task, recipients: (task.metas?.Recipients ?? []) as Recipient[] }
}

/** Routes for the sender of a parcel. */
export const parcelRoutes: Routes = (app, backend) => {
  let codes = 0

  const parcelOf = (c: Context<AppEnv>) => ownParcel(backend, c)

  app.get(`${PARCELS}/getQRCode`, (c) => {
    const parcel = parcelOf(c)
    if (parcel instanceof Response) return parcel
    const { id, status } = parcel.task
    return data(c, status === 'processing' ? '' : `ZP-${id}-${Date.now().toString(36)}-${++codes}`)
  })

  app.get(`${PARCELS}/detail`, (c) => {
    const parcel = parcelOf(c)
    if (parcel instanceof Response) return parcel
    const { task, recipients } = parcel
    const { SenderInfo, PayerShipping, Carrier = 'sao-mai', ShippingMethod = 'standard' } = task.metas ?? {}
    return data(c, {
      senderInfo: { siteID: task.creator.officeKey, ...(SenderInfo as object) },
      shippingDetails: { carrier: Carrier, payerShipping: PayerShipping, shippingMethod: ShippingMethod },
      additionalServices: task.metas?.AdditionalServices ?? [],
      recipientsInfo: recipients,
      taskInfo: { allowedGeneralInfoEdit: recipients.every(({ allowedEdit }) => allowedEdit) },
    })
  })

  app.post(`${PARCELS}/cancelDomesticShipping`, async (c) => {
    const parcel = parcelOf(c)
    if (parcel instanceof Response) return parcel
    const { task, recipients } = parcel
    const isTaken = recipients.some((each) => !each.allowedCancel && each.statusFromAF !== 'Cancelled')
    if (!isOpen(task) || isTaken) {
      return c.json({ code: 409, message: 'The carrier has this parcel already' }, 409)
    }
    end(backend, task, c.get('user'), 'cancelled', (await bodyOf<{ note: string }>(c)).note)
    const cancelled = { statusFromAF: 'Cancelled', allowedCancel: false, allowedEdit: false }
    task.metas = { ...task.metas, Recipients: recipients.map((each) => ({ ...each, ...cancelled })) }
    return data(c, true)
  })
}
