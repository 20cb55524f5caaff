import type { Backend } from '../../backend'
import { createState } from '../../state'
import { inboxOf } from '../home-notifications/inboxes'
import { tasksOf } from '../work/seed'
import { billsOf } from './bills'
import { maySee, transactionOf, transactionsOf } from './transactions'

test.each(['default', 'busy'] as const)(
  'tasks and notifications refer to existing expenses, whose bills add up: %s',
  (scenario) => {
    const backend = {
      state: createState(scenario, (path) => path),
      mediaOrigin: 'http://localhost',
    } as Backend
    const transactions = transactionsOf(backend)
    expect(new Set(transactions.map(({ id }) => id)).size).toBe(transactions.length)

    for (const { service, metas, assignee, creator } of tasksOf(backend)) {
      if (service === 'EXPENSE') {
        expect(transactionOf(backend, metas?.RequestID)).toMatchObject({
          owner: creator,
          pic: assignee ?? creator,
        })
      }
    }
    const reader = backend.state.byDomain.get('linh.nguyen')!
    const told = inboxOf(backend, reader).notifications.filter(({ multiLanguageData, customData }) =>
      JSON.stringify([multiLanguageData, customData]).includes('EXP-'),
    )
    expect(told.length).toBeGreaterThan(5)
    for (const { objectId } of told) expect(maySee(transactionOf(backend, objectId)!, reader)).toBe(true)

    for (const transaction of transactions.slice(0, 60)) {
      const bills = billsOf(backend, transaction)
      expect(bills.reduce((sum, { totalCost }) => sum + totalCost, 0)).toBe(transaction.used)
      expect(bills.every(({ totalCost }) => totalCost > 0)).toBe(true)
    }
  },
)
