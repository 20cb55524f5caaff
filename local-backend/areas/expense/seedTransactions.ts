import type { Backend } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { createRandom } from '../../seed/random'
import type { State } from '../../state'
import { tasksOf } from '../work/seed'
import { isOpen, type Task } from '../work/tasks'
import { cycleOf } from './cycles'
import { SERVICES, serviceNamed } from './services'
import type { Status, Transaction } from './transactions'

const HOUR = 3_600_000
const DAY = 24 * HOUR
const MONTH = 30 * DAY
const MONTHS = 14
const FIRST_ID = 3001

const BILLS = [1, 3, 8, 15, 25, 40]

const ENDED: Partial<Record<Task['status'], Status>> = {
  complete: 'completed',
  close: 'completed',
  expired: 'completed_expired',
}

/** The transaction for a task that asks for a decision. */
function behindTask(task: Task): Transaction {
  const { creator: owner, assignee: pic = owner, metas = {}, time } = task
  const id = Number(metas.RequestID)
  const used = Number(metas.TotalUseAmount)
  return {
    id,
    owner,
    pic,
    service: serviceNamed(metas.ServiceTypeName),
    cycle: cycleOf(time),
    status: isOpen(task) ? 'in_progress' : (ENDED[task.status] ?? 'cancel'),
    cardType: String(metas.AssetType),
    quota: Number(metas.TotalQuotaAmount),
    used,
    billCount: used && createRandom(id).pick([3, 8, 25]),
    expiresAt: new Date(String(metas.ExpiredTime)).getTime(),
    createdAt: time,
    stepId: id * 1000 + 1,
    handledBy: [],
  }
}

/**
 * The main demo user and their team have transactions of many months, others only of the latest two. These are
 * all decided. Each open transaction comes from the task that asks for its decision.
 */
export function seedTransactions({ scenario, people, byDomain }: State, backend: Backend): Transaction[] {
  if (scenario === 'empty') return []
  const random = createRandom(41)
  const now = Date.now()
  const guest = byDomain.get('linh.nguyen')!
  const controller = byDomain.get('meiling.tsai')!
  const team = people.filter((person) => person === guest || person.teamLead === guest.domain)
  const transactions: Transaction[] = []

  function spend(owner: ServerPerson, months: number, service: (typeof SERVICES)[number]) {
    // The list begins alike on each day of a month, because the tasks have fixed ages, too.
    const createdAt = Math.floor(now - (months + random.next()) * MONTH)
    const lead = byDomain.get(owner.teamLead ?? '') ?? owner
    const billCount = random.chance(0.07) ? 0 : random.pick(BILLS)
    const id = FIRST_ID + transactions.length
    transactions.push({
      id,
      owner,
      pic: controller,
      service,
      cycle: cycleOf(createdAt),
      status: random.pick<Status>(['completed', 'completed', 'completed', 'completed_expired', 'cancel']),
      cardType: random.pick(['Company card', 'Fuel card', null]),
      quota: random.int(20, 90) * 100_000,
      used: billCount * random.int(4, 30) * 10_000,
      billCount,
      expiresAt: createdAt + 30 * DAY,
      createdAt,
      stepId: id * 1000 + 1,
      handledBy: [lead],
    })
  }

  for (const person of people) {
    const [months, services] = team.includes(person) ? [MONTHS, 8] : [2, 2]
    for (let month = 0; month < months; month++)
      for (const service of random.sample(SERVICES, services)) spend(person, month, service)
  }
  // One transaction with a very long list of bills.
  Object.assign(transactions.find(({ owner, billCount }) => owner === guest && billCount === 40)!, {
    billCount: 500,
    used: 36_250_000,
  })

  const asked = tasksOf(backend).filter(({ service }) => service === 'EXPENSE')
  return [...transactions, ...asked.map(behindTask)].sort(
    (a, b) => b.cycle.id - a.cycle.id || b.createdAt - a.createdAt,
  )
}
