import { isAxiosError } from 'axios'
import { cast, flow, type Instance, isAlive, types } from 'mobx-state-tree'
import { observedLanguage } from '@/i18n/observedLanguage'
import { ExpenseApi } from '../api/ExpenseApi'
import { ExpenseHelper } from '../services/ExpenseHelper'
import { activityTimeline, stepText } from './activityTimeline'
import { InspectCostRuleModel } from './InspectCostRuleModel'
import { TransactionActivityModel, TransactionCostModel, TransactionStepModel } from './records'
import { TransactionBillsModel } from './TransactionBillsModel'

const REACHED: Record<string, 'verified' | 'approved' | undefined> = {
  verified: 'verified',
  waiting_approving: 'verified',
  approved: 'approved',
  auto_approved: 'approved',
}

type AnswerOf<Call extends (...args: never[]) => unknown> = Awaited<ReturnType<Call>>

/**
 * Everything that is shown of one transaction. None of its loads ever fails its caller: what was known before stays.
 */
export const TransactionDetailModel = TransactionBillsModel.named('TransactionDetail')
  .props({
    steps: types.array(TransactionStepModel),
    activities: types.array(TransactionActivityModel),
    costDetail: types.maybeNull(TransactionCostModel),
    /** Who can help when it may not be seen. */
    supportContactId: types.maybeNull(types.string),
    inspectCostRule: types.maybeNull(InspectCostRuleModel),
  })
  .volatile(() => ({
    isLoading: true,
    isError: false,
    errorType: undefined as 'permission' | 'server-error' | undefined,
    /** Counts the loads: only the answer to the latest one is shown. */
    loads: 0,
  }))
  .views((self) => ({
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
    fetchHistorySteps: flow(function* () {
      try {
        const answer: AnswerOf<typeof ExpenseApi.getTransactionHistorySteps> =
          yield ExpenseApi.getTransactionHistorySteps({ transactionId: self.transactionID })
        const { steps, activity } = answer.data.data
        const formatted = {
          steps: steps.map(ExpenseHelper.formatStep),
          activities: activity.map(ExpenseHelper.formatActivity),
        }
        if (isAlive(self)) Object.assign(self, formatted)
      } catch {}
    }),
    fetchTransactionCost: flow(function* () {
      try {
        const answer: AnswerOf<typeof ExpenseApi.getCostByTransaction> =
          yield ExpenseApi.getCostByTransaction({ transactionId: self.transactionID })
        const cost = ExpenseHelper.formatTransactionCost(answer.data.data)
        if (isAlive(self)) self.costDetail = cast(cost)
      } catch {}
    }),
    /** The approver's choice about the amount over the quota outlives a fresh rule. */
    fetchInspectCostRule: flow(function* () {
      try {
        const answer: AnswerOf<typeof ExpenseApi.getInspectCostRule> = yield ExpenseApi.getInspectCostRule({
          transactionId: self.transactionID,
        })
        const rule = ExpenseHelper.formatInspectCostRule(answer.data.data)
        if (isAlive(self)) self.inspectCostRule = cast(rule)
      } catch {}
    }),
  }))
  .actions((self) => ({
    /** Steps and cost follow the transaction and are not waited for. */
    load: flow(function* () {
      self.loads += 1
      const { loads } = self
      const isLatest = () => isAlive(self) && self.loads === loads
      self.isError = false
      self.isLoading = true
      try {
        const answer: AnswerOf<typeof ExpenseApi.getTransactionDetail> =
          yield ExpenseApi.getTransactionDetail({ id: self.transactionID })
        if (!isLatest()) return
        self.setTransaction(answer.data.data)
        void self.fetchHistorySteps()
        void self.fetchTransactionCost()
      } catch (error) {
        if (!isLatest()) return
        if (isAxiosError<{ contactId?: string }>(error)) {
          self.errorType = error.response?.status === 403 ? 'permission' : 'server-error'
          self.supportContactId = error.response?.data?.contactId ?? null
        }
        self.isError = true
      } finally {
        if (isLatest()) self.isLoading = false
      }
    }),
  }))

export interface TransactionDetail extends Instance<typeof TransactionDetailModel> {}
