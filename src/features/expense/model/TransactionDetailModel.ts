import { cast, type Instance, types } from 'mobx-state-tree'
import { readEach } from '@/foundation/helpers/readEach'
import { Load } from '@/foundation/state/Load'
import { observedLanguage } from '@/i18n/observedLanguage'
import { ExpenseApi } from '../api/ExpenseApi'
import type {
  ServerActivity,
  ServerInspectCostRule,
  ServerStep,
  ServerTransaction,
  ServerTransactionCost,
} from '../api/serverRecords'
import { ExpenseHelper, orEmpty } from '../services/ExpenseHelper'
import { isForbidden, supportContactOf } from '../services/refusals'
import { activityTimeline, stepText } from './activityTimeline'
import { InspectCostRuleModel } from './InspectCostRuleModel'
import { eachOf, TransactionActivityModel, TransactionCostModel, TransactionStepModel } from './records'
import { TransactionBillsModel } from './TransactionBillsModel'

const REACHED: Record<string, 'verified' | 'approved' | undefined> = {
  verified: 'verified',
  waiting_approving: 'verified',
  approved: 'approved',
  auto_approved: 'approved',
}

/**
 * All data that is shown of one transaction. Its requests never reject: if one fails, the previous data
 * stays.
 */
export const TransactionDetailModel = TransactionBillsModel.named('TransactionDetail')
  .props({
    steps: eachOf(TransactionStepModel),
    activities: eachOf(TransactionActivityModel),
    costDetail: types.maybeNull(TransactionCostModel),
    inspectCostRule: types.maybeNull(InspectCostRuleModel),
  })
  .volatile(() => ({
    /** The user has just acted on the transaction, and the back end may still offer the action. */
    isSettling: false,
    infoLoad: new Load(),
    historyLoad: new Load(),
    costLoad: new Load(),
    costRuleLoad: new Load(),
  }))
  .views((self) => ({
    get isLoading() {
      return self.infoLoad.isAsking || self.infoLoad.isWaiting
    },
    get isError() {
      return !this.isLoading && Boolean(self.infoLoad.error)
    },
    get errorType() {
      if (!this.isError) return undefined
      return isForbidden(self.infoLoad.error) ? 'permission' : 'server-error'
    },
    /** The id of the support contact that the server names in an error response. */
    get supportContactId() {
      return supportContactOf(self.infoLoad.error)
    },
    get currentStep() {
      const done = self.steps.filter(({ completedAt }) => completedAt)
      return done.reduce<'created' | 'verified' | 'approved'>(
        (step, { status }) => REACHED[status ?? ''] ?? step,
        'created',
      )
    },
    get labelCurrentStep() {
      observedLanguage()
      const next = self.steps.find(({ completedAt, status }) => !completedAt && status)
      return stepText(next?.status ?? 'created')
    },
  }))
  .views((self) => ({
    get historyActivities() {
      observedLanguage()
      return activityTimeline(self.activities, self.transactionInfo, self.labelCurrentStep)
    },
  }))
  .actions((self) => ({
    setSettling(isSettling: boolean) {
      self.isSettling = isSettling
    },
    takeHistory({ steps, activity }: { steps: ServerStep[]; activity: ServerActivity[] }) {
      self.steps = cast(readEach(orEmpty(steps), ExpenseHelper.formatStep))
      self.activities = cast(readEach(orEmpty(activity), ExpenseHelper.formatActivity))
    },
    takeCost(cost: ServerTransactionCost) {
      self.costDetail = cast(ExpenseHelper.formatTransactionCost(cost))
    },
    /** Updates the existing model, which keeps the approver's choice about the amount over the quota. */
    takeCostRule(rule: ServerInspectCostRule) {
      self.inspectCostRule = cast(ExpenseHelper.formatInspectCostRule(rule))
    },
  }))
  .actions((self) => {
    const place = { transactionId: self.transactionID }
    return {
      fetchHistorySteps: () =>
        self.historyLoad.ask(
          async () => (await ExpenseApi.getTransactionHistorySteps(place)).data.data,
          self.takeHistory,
        ),
      fetchTransactionCost: () =>
        self.costLoad.ask(
          async () => (await ExpenseApi.getCostByTransaction(place)).data.data,
          self.takeCost,
        ),
      fetchInspectCostRule: () =>
        self.costRuleLoad.ask(
          async () => (await ExpenseApi.getInspectCostRule(place)).data.data,
          self.takeCostRule,
        ),
    }
  })
  .actions((self) => ({
    /** Loads the transaction, then its steps and cost. Resolves without waiting for the last two. */
    load: () =>
      self.infoLoad.ask(
        async () => (await ExpenseApi.getTransactionDetail({ id: self.transactionID })).data.data,
        (transaction: ServerTransaction) => {
          self.setTransaction(transaction)
          void self.fetchHistorySteps()
          void self.fetchTransactionCost()
        },
      ),
  }))

export interface TransactionDetail extends Instance<typeof TransactionDetailModel> {}
