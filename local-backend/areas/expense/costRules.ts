import type { Backend } from '../../backend'
import { documentAddress } from '../wiki/pageHtml'
import { documentsOf } from '../wiki/routes'
import { billsOf } from './bills'
import { BUDGETS } from './purposes'
import type { Transaction } from './transactions'

const [QUOTA, DEPARTMENT, SALARY] = BUDGETS.map(({ name, typeCode }) => ({ name, typeCode }))

const ALLOCATES = [
  {
    methodCode: 'AR01',
    methodName: 'Quota first',
    descr: 'Business trips are paid from the quota of the month until it is used up.',
    budgetType: QUOTA,
  },
  {
    methodCode: 'AR02',
    methodName: 'What is over the quota goes to the department of whoever has spent it',
    descr: 'The approver can have it deducted from the salary instead.',
    budgetType: DEPARTMENT,
  },
  { methodCode: 'AR03', methodName: 'Private use', descr: null, budgetType: SALARY },
]

/** Wiki pages for the approver, by the type of card. */
const DOCUMENTS: Record<string, string[]> = {
  'Company card': ['expenses', 'company-card'],
  'Fuel card': ['expenses'],
}

/**
 * Splits the costs: private bills are deducted from the salary, the others are paid from the quota, and from
 * the department's budget once the quota is used up. The approver can have the latter deducted as well.
 */
function payersOf(backend: Backend, transaction: Transaction, isDeductedSalary = false) {
  const payers = [
    { ...QUOTA, role: 'Employee', cost: 0, total: 0 },
    { ...DEPARTMENT, role: 'Department', cost: 0, total: 0 },
    { ...SALARY, role: 'Employee', cost: 0, total: 0 },
  ]
  const [quota, department, salary] = payers
  const overQuota = isDeductedSalary ? salary : department
  for (const { budget, totalCost } of billsOf(backend, transaction)) {
    const fits = quota.cost + totalCost <= transaction.quota
    const payer = budget?.typeCode === SALARY.typeCode ? salary : fits ? quota : overQuota
    payer.cost += totalCost
    payer.total += 1
  }
  return payers.map((payer) => ({
    ...payer,
    percent: transaction.used && Math.round((payer.cost / transaction.used) * 100),
  }))
}

/** The split as the cost summary of an approved transaction contains it. */
export const approvedBudgets = (backend: Backend, transaction: Transaction, isDeductedSalary?: boolean) =>
  payersOf(backend, transaction, isDeductedSalary).flatMap(({ cost, total, percent }, i) =>
    total ? [{ budgetType: BUDGETS[i], totalCost: cost, total, percent }] : [],
  )

/** Who pays once the transaction is approved, and by which rules. */
export function costRuleJson(backend: Backend, transaction: Transaction) {
  const { quota, used, cardType, createdAt } = transaction
  const inspectCost = payersOf(backend, transaction)
  const documents = DOCUMENTS[cardType ?? ''] ?? []
  const written = new Date(createdAt).toISOString()
  return {
    rule: { name: 'Company expenses', allocates: ALLOCATES },
    availableQuota: Math.max(quota - inspectCost[0].cost, 0),
    totalUse: used,
    inspectCost,
    supportDocument: documentsOf(backend)
      .filter(({ id }) => documents.includes(id))
      .map(({ id, texts }) => ({
        documentID: id,
        link: documentAddress(id),
        thumbnail: null,
        createdAt: written,
        updatedAt: written,
        multiLang: Object.fromEntries(
          texts.map(({ lang, title, highlight }) => [lang, { name: title, descr: highlight }]),
        ),
      })),
  }
}
