import { data, numberQuery, type Routes } from '../../backend'
import { overviewOf } from '../../seed/people'
import { whenDecided } from '../work/requests'
import { SERVICES, type Service } from '../work/tasks'
import { inboxOf, tellOfDecision } from './inboxes'

/**
 * Decisions about these requests send no notification. Expenses have other kinds of notifications, and a
 * parcel (AF) is only picked up, although the app calls that "approve".
 */
const OTHERS: Service[] = ['EXPENSE', 'AF']

export const notificationRoutes: Routes = (app, backend) => {
  const base = '/features/v2/social/notification'

  for (const service of (Object.keys(SERVICES) as Service[]).filter((each) => !OTHERS.includes(each)))
    whenDecided(backend, service, ({ task, outcome, by }) => {
      if (outcome !== 'cancelled') tellOfDecision(backend, task, outcome, by)
    })

  app.get(`${base}/list`, (c) => {
    const { notifications, viewed, unseen } = inboxOf(backend, c.get('user'))
    const mine = backend.state.connections.get(c.get('user').userId)
    const offset = numberQuery(c, 'offset', 0)
    const page = notifications.slice(offset, offset + numberQuery(c, 'limit', 30))
    const ids = new Set(page.flatMap((each) => [each.fromUserId, each.toUserId, each.ownerId]))
    return data(c, {
      // The user may have connected back since then, and must not be asked again.
      notifications: page.map((each) =>
        each.templateId === 'CONNECTION'
          ? {
              ...each,
              customData: { ...each.customData, isConnectTogether: String(mine?.has(each.fromUserId)) },
            }
          : each,
      ),
      users: [...ids].flatMap((id) => {
        const person = backend.state.byId.get(id)
        return person ? [overviewOf(person)] : []
      }),
      viewedList: page.map((each) => each.notificationId).filter((id) => viewed.has(id)),
      totalUnseen: unseen.size,
    })
  })

  app.post(`${base}/viewed-notification`, (c) => {
    inboxOf(backend, c.get('user')).viewed.add(c.req.query('notificationId') ?? '')
    return data(c, true)
  })
  app.post(`${base}/update-status`, (c) => {
    inboxOf(backend, c.get('user')).unseen.clear()
    return data(c, true)
  })

  app.get('/features/v1/social/notification/firebase/put-token', (c) => {
    const { token, userId } = c.req.query()
    if (token && userId === c.get('user').userId) backend.state.pushTokens.set(token, userId)
    return data(c, true)
  })
}
