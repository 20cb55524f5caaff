import { type Backend, kept } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { createRandom, type Random } from '../../seed/random'
import { BUDGETS, type Budget, PURPOSES, type Purpose, RETIRED_PURPOSE } from './purposes'
import { SERVICES, type Service, serviceJson } from './services'
import { personJson, type Transaction } from './transactions'

const DAY = 86_400_000

export type BillStatus = 'correct' | 'incorrect'

export type Bill = {
  id: number
  billNumber: string
  billDate: string
  totalCost: number
  /** Null until the bill has been reviewed. */
  billStatus: BillStatus | null
  descr: string | null
  service: Omit<Service, 'parent'>
  createdAt: string
  budget: Budget | null
  purpose: Purpose | null
  comments: { id: number; by: ServerPerson; content: string; at: number }[]
}

/** Splits a sum into multiples of 1,000 that add up to it. */
function split(sum: number, count: number, random: Random) {
  const weights = Array.from({ length: count }, () => 0.3 + random.next())
  const all = weights.reduce((total, weight) => total + weight, 0)
  let weighed = 0
  let spent = 0
  return weights.map((weight) => {
    weighed += weight
    const reached = Math.round((sum * weighed) / all / 1000) * 1000
    const amount = reached - spent
    spent = reached
    return amount
  })
}

/** Review results within one transaction: all correct, all incorrect, none yet, or mixed. */
const CHECKS: (BillStatus | null)[][] = [
  ['correct', 'correct', 'correct', 'correct', 'incorrect'],
  ['correct'],
  ['correct', 'correct', 'incorrect'],
  ['incorrect'],
  ['correct', 'correct', 'correct', 'incorrect', null],
  [null],
]

/** The number of different purposes within one transaction. */
const PURPOSE_COUNTS = [3, 12, 1, 5]

const DESCRIPTIONS = [
  'Riverside Tower to the harbour',
  'Two rides on the same day, as the first driver did not come to the gate at the agreed time',
  null,
  '',
]

const QUESTION = 'Which customer was this for?'
const ANSWER = 'The harbour office. I have added it to the description.'

function seedBills({ id, used, billCount, createdAt, service, owner, pic }: Transaction): Bill[] {
  const random = createRandom(id)
  const siblings = SERVICES.filter(({ parent }) => parent.id === service.parent.id)
  const checks = CHECKS[id % CHECKS.length]
  const purposes = PURPOSES.slice(0, PURPOSE_COUNTS[id % PURPOSE_COUNTS.length])
  if (purposes.length === 5) purposes[4] = RETIRED_PURPOSE
  return split(used, billCount, random).map((totalCost, i) => {
    const time = createdAt - i * random.int(1, 20) * (DAY / 10)
    const { parent: _, ...billed } = random.pick(siblings)
    const said = (nth: number, by: ServerPerson, content: string) => ({
      id: (id * 1000 + i) * 10 + nth,
      by,
      content,
      at: Math.min(time + (1 + nth) * DAY, Date.now() - (2 - nth) * 60_000),
    })
    // Use each purpose once before any is repeated.
    const purpose = purposes[i] ?? (random.chance(0.85) ? random.pick(purposes) : null)
    return {
      id: id * 1000 + i,
      billNumber: `B${id}-${i + 1}`,
      billDate: new Date(time).toISOString().slice(0, 10),
      totalCost,
      billStatus: random.pick(checks),
      descr: random.pick(DESCRIPTIONS),
      service: billed,
      createdAt: new Date(time).toISOString(),
      budget: random.chance(0.85) ? random.pick(purpose?.budgetTypes ?? BUDGETS) : null,
      purpose,
      comments: i % 4 === 0 ? [said(0, pic, QUESTION), said(1, owner, ANSWER)] : [],
    }
  })
}

const written = kept(() => new Map<number, Bill[]>())

/** The bills of a transaction, created on first access. Later changes are kept. */
export function billsOf(backend: Backend, transaction: Transaction): Bill[] {
  const all = written(backend)
  const bills = all.get(transaction.id) ?? seedBills(transaction)
  all.set(transaction.id, bills)
  return bills
}

const common = (bill: Bill, { mediaOrigin }: Backend) => {
  const { id, billNumber, billDate, totalCost, billStatus, descr, createdAt } = bill
  const service = serviceJson(bill.service, (path) => `${mediaOrigin}/media/${path}`)
  return { id, billNumber, billDate, totalCost, currency: 'VND', billStatus, descr, createdAt, service }
}

/** A bill as the list response contains it. */
export const billJson = (bill: Bill, backend: Backend) => ({
  ...common(bill, backend),
  quantity: 1,
  unitCost: bill.totalCost,
  budgetTypeSelect: bill.budget,
  actualUsagePurpose: bill.purpose && { id: bill.purpose.id, multiLang: bill.purpose.multiLang },
})

/** A bill with all the data that a review needs. */
export const billDetailJson = (bill: Bill, { id, cardType }: Transaction, backend: Backend) => ({
  ...common(bill, backend),
  actualUsagePurposeID: bill.purpose?.id ?? null,
  budgetTypeSelect: bill.budget?.id ?? null,
  asset: {
    id,
    name: cardType ?? 'Company account',
    code: `AC-${id}`,
    usagePurposes: PURPOSES.map((purpose, i) => ({ ...purpose, markAsDefault: i === 0, isActive: true })),
  },
  comments: bill.comments.map(({ id, by, content, at }) => ({
    id,
    transactionDetailID: bill.id,
    createdBy: by.domain,
    content,
    createdAt: new Date(at).toISOString(),
    user: personJson(by),
  })),
})
