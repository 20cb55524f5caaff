import type { Context } from 'hono'
import { type AppEnv, type Backend, bodyOf, data, numberQuery, refuse } from '../../backend'
import { type Bill, type BillStatus, billDetailJson, billJson, billsOf } from './bills'
import { costJson } from './costs'
import { BUDGETS, PURPOSES } from './purposes'
import type { Transaction } from './transactions'

type Ask = Context<AppEnv>
/** Registers a route whose `answer` is only called for transactions that the user may see. */
export type About = (
  path: string,
  answer: (c: Ask, transaction: Transaction) => Response | Promise<Response>,
  method?: 'get' | 'put',
) => void

const ME = '/expense/v1/me'

/** Returns the filter for the query parameters of the bill list. */
function wanted(c: Ask) {
  const services = (c.req.query('services') ?? '').split(',').filter(Boolean).map(Number)
  const search = c.req.query('search')?.trim().replace(/^#/, '').toLowerCase() ?? ''
  const from = c.req.query('billStartTime') ?? ''
  const to = c.req.query('billEndTime') || '9999'
  const least = numberQuery(c, 'minTotalAmount', 0)
  const most = numberQuery(c, 'maxTotalAmount', Number.MAX_SAFE_INTEGER)
  return ({ id, billNumber, service, billDate, totalCost }: Bill) =>
    (services.length === 0 || services.includes(service.id)) &&
    billDate >= from &&
    billDate <= to &&
    totalCost >= least &&
    totalCost <= most &&
    `${id} ${billNumber.toLowerCase()}`.includes(search)
}

type Review = {
  actualUsagePurposeID: number | null
  billStatus: BillStatus | null
  budgetTypeSelect: number | null
  comment: string
}

/** Applies a review to a bill. Missing and unknown values change nothing. */
function review(bill: Bill, { comment, ...changes }: Partial<Review>, by: Bill['comments'][number]['by']) {
  if (changes.billStatus) bill.billStatus = changes.billStatus
  bill.purpose = PURPOSES.find(({ id }) => id === changes.actualUsagePurposeID) ?? bill.purpose
  bill.budget = BUDGETS.find(({ id }) => id === changes.budgetTypeSelect) ?? bill.budget
  const at = Date.now()
  if (comment) bill.comments.push({ id: at, by, content: comment, at })
}

export function billRoutes(backend: Backend, about: About) {
  about(`${ME}/transaction/:id/view-cost`, (c, transaction) =>
    data(c, {
      ...costJson(billsOf(backend, transaction)),
      ...(transaction.approvedBudgets && { byBudgetType: transaction.approvedBudgets }),
    }),
  )

  about(`${ME}/transaction/detail/:id/transaction-detail`, (c, transaction) => {
    const bills = billsOf(backend, transaction).filter(wanted(c))
    const size = numberQuery(c, 'size', 15) || 15
    const start = numberQuery(c, 'page', 0) * size
    return c.json({
      data: bills.slice(start, start + size).map((bill) => billJson(bill, backend)),
      total: bills.length,
      pages: Math.ceil(bills.length / size),
    })
  })

  const aboutBill = (
    path: string,
    method: 'get' | 'put',
    answer: (c: Ask, bill: Bill) => void | Promise<void>,
  ) =>
    about(
      path,
      async (c, transaction) => {
        const bill = billsOf(backend, transaction).find(({ id }) => id === Number(c.req.param('billId')))
        if (!bill) return refuse(c, 404, 'There is no such bill')
        await answer(c, bill)
        return data(c, billDetailJson(bill, transaction, backend))
      },
      method,
    )
  aboutBill(`${ME}/transaction/:id/transaction-detail/detail/:billId`, 'get', () => {})
  aboutBill(`${ME}/transaction/:id/transaction-detail/:billId`, 'put', async (c, bill) =>
    review(bill, await bodyOf<Review>(c), c.get('user')),
  )
}
