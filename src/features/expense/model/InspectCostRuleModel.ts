import { type Instance, type SnapshotOut, types } from 'mobx-state-tree'
import { inHundredths } from '@/foundation/helpers/figures'
import { descriptions, eachOf, unread } from './records'

/** One row of the cost split: an amount and who it is charged to. */
export const InspectCostModel = types.model('InspectCost', {
  name: unread<string>(),
  cost: types.number,
  typeCode: types.string,
  percent: unread<number>(),
  total: types.number,
  /** "Employee" if the amount is charged to the employee. */
  role: types.frozen<string | null | undefined>(),
})

export const AllocateModel = types.model('Allocate', {
  methodName: types.string,
  methodCode: types.string,
  descr: types.maybeNull(types.string),
  budgetType: types.model({ name: types.string, typeCode: types.string }),
})

export type AllocateSnapshot = SnapshotOut<typeof AllocateModel>

export const AllocateRuleModel = types.model('AllocateRule', {
  name: unread<string>(),
  allocates: eachOf(AllocateModel),
})

export const ExpenseSupportDocumentModel = types.model('ExpenseSupportDocument', {
  documentID: types.string,
  link: types.string,
  thumbnail: unread<string | null>(),
  createdAt: unread<string>(),
  updatedAt: unread<string>(),
  multiLang: descriptions,
})

const isEmployee = ({ role }: { role?: string | null }) => role === 'Employee'

/** How the cost of a transaction is split once it is approved. */
export const InspectCostRuleModel = types
  .model('InspectCostRule', {
    rule: AllocateRuleModel,
    availableQuota: unread<number>(),
    totalUse: unread<number>(),
    inspectCost: eachOf(InspectCostModel),
    supportDocuments: eachOf(ExpenseSupportDocumentModel),
  })
  .volatile(() => ({
    /** The approver chose to deduct the amount over the quota from the employee's salary. */
    isEnableAmountOver: false,
  }))
  .views((self) => ({
    /**
     * Whether the department pays an amount over the quota, which can be deducted from the salary instead.
     */
    get isAllowAmountOver() {
      return self.inspectCost.some(({ typeCode, cost }) => typeCode === 'BC02' && cost > 0)
    },
  }))
  .views((self) => ({
    /** The approver's choice, or false while there is nothing to deduct. */
    get isDeductedSalary() {
      return self.isAllowAmountOver && self.isEnableAmountOver
    },
  }))
  .views((self) => ({
    /**
     * The rows of the allocation chart. With the deduction, all costs of others move to the employee's
     * salary.
     */
    get inspectCostReFormat() {
      const rows = self.inspectCost
      const isDeducted = self.isDeductedSalary
      const salary = rows.findLast((row) => isEmployee(row) && row.typeCode === 'BC03')
      const ofOthers = rows.reduce((sum, row) => (isEmployee(row) ? sum : sum + row.cost), 0)
      const costOf = (row: (typeof rows)[number]) => {
        if (!isDeducted) return row.cost
        if (!isEmployee(row)) return 0
        return row === salary ? inHundredths(row.cost + ofOthers) : row.cost
      }
      return rows.map((row) => ({ cost: costOf(row), transactions: row.total, title: row.typeCode }))
    },
  }))
  .actions((self) => ({
    changeAmountEnable() {
      self.isEnableAmountOver = !self.isEnableAmountOver
    },
  }))

export interface InspectCostRule extends Instance<typeof InspectCostRuleModel> {}
