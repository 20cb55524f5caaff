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
  /** Null until somebody has checked it. */
  billStatus: BillStatus | null
  descr: string | null
  service: Omit<Service, 'parent'>
  createdAt: string
  budget: Budget | null
  purpose: Purpose | null
  comments: { id: number; by: ServerPerson; content: string; at: number }[]
}

/** Whole thousands that add up to the sum. */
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

/** How the bills of one transaction were checked: all right, all wrong, none yet, or some of both. */
const CHECKS: (BillStatus | null)[][] = [
  ['correct', 'correct', 'correct', 'correct', 'incorrect'],
  ['correct'],
  ['correct', 'correct', 'incorrect'],
  ['incorrect'],
  ['correct', 'correct', 'correct', 'incorrect', null],
  [null],
]

/** For how many purposes the money of one transaction went. */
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
    // Each purpose occurs before any comes again.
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

/** The bills behind an expense, written when they are first asked for. What is changed in them stays. */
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

/** A bill as lists have it. */
export const billJson = (bill: Bill, backend: Backend) => ({
  ...common(bill, backend),
  quantity: 1,
  unitCost: bill.totalCost,
  budgetTypeSelect: bill.budget,
  actualUsagePurpose: bill.purpose && { id: bill.purpose.id, multiLang: bill.purpose.multiLang },
})

/** A bill with all that its review needs. */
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
