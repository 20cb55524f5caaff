import { type Backend, kept } from '../../backend'
import { mapTexts, texts } from '../../seed/languages'
import { createRandom, type Random } from '../../seed/random'
import { SERVICES, serviceJson } from './services'
import type { Transaction } from './transactions'

const DAY = 86_400_000

const PURPOSES = [
  'Visit to a customer|Gặp khách hàng|拜访客户|พบลูกค้า|拜訪客戶|Kunjungan ke pelanggan',
  'Way home after ten|Về nhà sau mười giờ tối|晚十点后回家|กลับบ้านหลังสี่ทุ่ม|晚上十點後回家|Pulang setelah pukul sepuluh',
].map((row, i) => ({ id: 1 + i, multiLang: mapTexts(texts(row), (name) => ({ name })) }))

const BUDGETS = [
  { id: 1, name: 'Allocated quota', typeCode: 'BC01' },
  { id: 2, name: 'Department budget', typeCode: 'BC02' },
  { id: 3, name: 'Salary deduction', typeCode: 'BC03' },
]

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

function seedBills({ id, used, billCount, createdAt, service }: Transaction) {
  const random = createRandom(id)
  const siblings = SERVICES.filter(({ parent }) => parent.id === service.parent.id)
  return split(used, billCount, random).map((totalCost, i) => {
    const time = createdAt - i * random.int(1, 20) * (DAY / 10)
    const { parent: _, ...billed } = random.pick(siblings)
    return {
      id: id * 1000 + i,
      billNumber: `B${id}-${i + 1}`,
      billDate: new Date(time).toISOString().slice(0, 10),
      quantity: 1,
      unitCost: totalCost,
      totalCost,
      currency: 'VND',
      billStatus: random.pick<'correct' | 'incorrect'>([
        'correct',
        'correct',
        'correct',
        'correct',
        'incorrect',
      ]),
      descr: random.chance(0.6) ? 'Riverside Tower to the harbour' : null,
      service: billed,
      createdAt: new Date(time).toISOString(),
      budgetTypeSelect: random.chance(0.8) ? random.pick(BUDGETS) : null,
      actualUsagePurpose: random.chance(0.8) ? random.pick(PURPOSES) : null,
    }
  })
}
export type Bill = ReturnType<typeof seedBills>[number]

const written = kept(() => new Map<number, Bill[]>())

/** The bills behind an expense, written when they are first asked for. What is changed in them stays. */
export function billsOf(backend: Backend, transaction: Transaction): Bill[] {
  const all = written(backend)
  const bills = all.get(transaction.id) ?? seedBills(transaction)
  all.set(transaction.id, bills)
  return bills
}

export const billJson = ({ service, ...bill }: Bill, { mediaOrigin }: Backend) => ({
  ...bill,
  service: serviceJson(service, (path) => `${mediaOrigin}/media/${path}`),
})
