import type { Context } from 'hono'
import { type AppEnv, data, numberQuery, type Routes, refuse } from '../../backend'
import { type About, billRoutes } from './billRoutes'
import { costRuleJson } from './costRules'
import { middleOf } from './cycles'
import { decisionRoutes } from './decisions'
import { SERVICES, serviceJson } from './services'
import {
  maySee,
  type Transaction,
  transactionJson,
  transactionOf,
  transactionsOf,
  waitsFor,
} from './transactions'
import { historyOf } from './workflow'

const ME = '/expense/v1/me'

type Ask = Context<AppEnv>

const listQuery = (c: Ask, name: string) => (c.req.query(name) ?? '').split(',').filter(Boolean)

/** The app uses "canceled" for "cancel", also in its filters. */
const statusOf = ({ status }: Transaction) => (status === 'cancel' ? 'canceled' : status)

/** Returns the filter for the query parameters of the transaction list. */
function wanted(c: Ask) {
  const statuses = listQuery(c, 'transactionStatus')
  const services = listQuery(c, 'serviceTypes').map(Number)
  const owners = listQuery(c, 'owner')
  const search = c.req.query('search')?.trim().replace(/^#/, '') ?? ''
  const isCycle = c.req.query('cycle') === 'duration'
  const [from, to] = ['cycleStartTime', 'cycleEndTime'].map((name) => Date.parse(c.req.query(name) ?? ''))
  return (transaction: Transaction) =>
    (statuses.length === 0 || statuses.includes(statusOf(transaction))) &&
    (services.length === 0 || services.includes(transaction.service.id)) &&
    (owners.length === 0 || owners.includes(transaction.owner.domain)) &&
    (!isCycle || (middleOf(transaction.cycle) >= from && middleOf(transaction.cycle) <= to)) &&
    (c.req.query('needMyAction') !== 'true' || waitsFor(transaction, c.get('user'))) &&
    String(transaction.id).includes(search)
}

export const expenseRoutes: Routes = (app, backend) => {
  const services = (c: Ask) =>
    data(
      c,
      SERVICES.map((service) => serviceJson(service, backend.state.media)),
    )
  app.get(`${ME}/service-type`, services)
  app.get(`${ME}/service`, services)

  app.get(`${ME}/transaction`, (c) => {
    const user = c.get('user')
    const found = transactionsOf(backend)
      .filter((transaction) => maySee(transaction, user))
      .filter(wanted(c))
    const size = numberQuery(c, 'size', 15) || 15
    const start = numberQuery(c, 'page', 0) * size
    return c.json({
      data: found
        .slice(start, start + size)
        .map((transaction) => transactionJson(transaction, user, backend)),
      total: found.length,
    })
  })

  /** For half of the transactions, a refusal names a support contact. */
  const about: About = (path, answer, method = 'get') =>
    app[method](path, (c) => {
      const transaction = transactionOf(backend, c.req.param('id'))
      if (!transaction) return refuse(c, 404, 'There is no such expense')
      if (maySee(transaction, c.get('user'))) return answer(c, transaction)
      return c.json(transaction.id % 2 ? {} : { contactId: 'service-expenses' }, 403)
    })

  about(`${ME}/transaction/detail/:id`, (c, transaction) =>
    data(c, transactionJson(transaction, c.get('user'), backend)),
  )
  about(`${ME}/transaction/detail/:id/flow`, (c, transaction) => data(c, historyOf(backend, transaction)))
  about(`${ME}/transaction/:id/inspect-cost-rule`, (c, transaction) =>
    data(c, costRuleJson(backend, transaction)),
  )
  billRoutes(backend, about)
  decisionRoutes(app, backend)
}
