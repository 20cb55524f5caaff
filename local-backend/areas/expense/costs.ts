import type { Bill } from './bills'

/** Count, total cost and percentage of the bills in each group. Bills without a key are left out. */
function groups<Key extends string | number>(
  bills: readonly Bill[],
  keyOf: (bill: Bill) => Key | null | undefined,
) {
  const all = bills.reduce((sum, { totalCost }) => sum + totalCost, 0)
  const found = new Map<Key, { first: Bill; total: number; totalCost: number }>()
  for (const bill of bills) {
    const key = keyOf(bill)
    if (key == null) continue
    const group = found.get(key) ?? { first: bill, total: 0, totalCost: 0 }
    found.set(key, { ...group, total: group.total + 1, totalCost: group.totalCost + bill.totalCost })
  }
  return [...found].map(([key, { first, ...sums }]) => ({
    key,
    first,
    share: { ...sums, percent: all && Math.round((sums.totalCost / all) * 100) },
  }))
}

/** The costs of a transaction by review result, budget and purpose. */
export const costJson = (bills: readonly Bill[]) => ({
  byType: Object.fromEntries(groups(bills, (bill) => bill.billStatus).map(({ key, share }) => [key, share])),
  byBudgetType: Object.fromEntries(
    groups(bills, (bill) => bill.budget?.typeCode)
      .sort((a, b) => a.key.localeCompare(b.key))
      .map(({ key, first, share }) => [key, { budgetType: first.budget, ...share }]),
  ),
  byUsageprupose: Object.fromEntries(
    groups(bills, (bill) => bill.purpose?.id).map(({ key, first, share }) => [
      key,
      { usagePurposes: { multiLang: first.purpose?.multiLang }, ...share },
    ]),
  ),
})
