import type { Context } from 'hono'
import { type AppEnv, bodyOf, data, numberQuery, type Routes, refuse } from '../../backend'
import { fold } from '../../fold'
import { localeOf } from '../../state'
import { actionRoutes } from './actionRoutes'
import { parcelRoutes } from './parcelRoutes'
import { portalJson } from './portal'
import { tasksOf } from './seed'
import { hasHandled, historyJson, isOpen, SERVICES, type Task, taskJson } from './tasks'

const TASKS = '/integration/api/zuridor/task'

type Ask = Context<AppEnv>

const holds = (keyword = '') => {
  const searched = fold(keyword)
  return ({ id, title, description, creator }: Task) =>
    fold([id, title, description, creator.displayName].join(' ')).includes(searched)
}

const inStatus =
  (status = 'all') =>
  (task: Task) =>
    status === 'all' || isOpen(task) === (status === 'open')

export const workRoutes: Routes = (app, backend) => {
  actionRoutes(app, backend)
  parcelRoutes(app, backend)

  // A parcel that somebody sends is a matter of the carrier, so it is nobody's task.
  const tasks = () => tasksOf(backend).filter(({ type }) => type[0] !== 'af_postal_request')
  const assigned = (c: Ask) => tasks().filter(({ assignee }) => assignee === c.get('user'))
  const filed = (c: Ask) => tasksOf(backend).filter(({ creator }) => creator === c.get('user'))
  const handled = (c: Ask) => tasks().filter((task) => hasHandled(task, c.get('user')))

  const listed = (c: Ask) =>
    (c.req.query('isRequest') === 'true' ? filed(c) : assigned(c))
      .filter(inStatus(c.req.query('status')))
      .filter(holds(c.req.query('keyword')))

  const page = (c: Ask, found: Task[], json: (task: Task, locale: string) => unknown) => {
    const service = Number(c.req.query('serviceName'))
    const rows = service ? found.filter((task) => SERVICES[task.service][0] === service) : found
    if (c.req.query('orderBy') === 'ASC') rows.reverse()
    const size = numberQuery(c, 'pageSize', 5)
    const start = numberQuery(c, 'page', 0) * size
    const locale = localeOf(backend.state, c.get('user'))
    return data(c, {
      count: rows.length,
      rows: rows.slice(start, start + size).map((task) => json(task, locale)),
    })
  }
  const services = (c: Ask, found: Task[]) =>
    data(
      c,
      [...new Set(found.map(({ service }) => service))].map((Name) => {
        const [ID, DisplayName] = SERVICES[Name]
        return { ID, DisplayName, IsActive: 1, Name }
      }),
    )

  app.get(`${TASKS}/getTotal`, (c) =>
    data(c, {
      totalTaskOpen: assigned(c).filter(isOpen).length,
      totalRequestOpen: filed(c).filter(isOpen).length,
    }),
  )
  app.get(TASKS, (c) => page(c, listed(c), taskJson))
  app.get(`${TASKS}/history`, (c) => page(c, handled(c).filter(holds(c.req.query('keyword'))), historyJson))
  app.get(`${TASKS}/serviceName`, (c) => services(c, listed(c)))
  app.get(`${TASKS}/serviceNameHistory`, (c) => services(c, handled(c).filter(holds(c.req.query('keyword')))))

  app.get(`${TASKS}/getByID`, (c) => {
    const user = c.get('user')
    const task = tasksOf(backend).find(({ id }) => id === Number(c.req.query('id')))
    const isTheirs = task && (task.creator === user || task.assignee === user || hasHandled(task, user))
    return data(c, isTheirs ? taskJson(task, localeOf(backend.state, user)) : null)
  })

  app.post(`${TASKS}/cancelRequestDraft`, async (c) => {
    const { id } = await bodyOf<{ id: number }>(c)
    const tasks = tasksOf(backend)
    const place = tasks.findIndex((task) => task.id === Number(id) && task.creator === c.get('user'))
    if (place < 0) return refuse(c, 404, 'There is no such request')
    if (tasks[place].status !== 'draft') return data(c, false)
    tasks.splice(place, 1)
    return data(c, true)
  })

  app.get('/features/v1/work/request_portal/getListRequestPortal', (c) =>
    backend.state.scenario === 'empty'
      ? data(c, { data: [], filter: [] })
      : data(
          c,
          portalJson((path) => `${backend.mediaOrigin}/media/${path}`, numberQuery(c, 'categoryID', 0)),
        ),
  )
}
