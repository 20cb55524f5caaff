import { types } from 'mobx-state-tree'
import { translate } from '@/design-system/text/translate'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { sleep } from '@/foundation/helpers/sleep'
import { goBack, pop, screenStaysInFront } from '@/foundation/navigation/navigationService'
import { hideBottomSheet, showActionStatus, showBottomSheet } from '@/overlays/hosts/calls'
import { ExpenseApi, type WorkflowAction } from '../api/ExpenseApi'
import type { ExpenseStatus, TransactionAction } from './records'
import type { Transaction } from './TransactionModel'
import { TransactionDetails } from './transactionDetails'
import { TransactionList } from './transactionList'

/** The back end moves the tasks on a moment after it has answered. */
const TASKS_FOLLOW_MS = 3000

/** Where the form was opened from: a transaction, or the task that stands for it. */
export type DecisionSource = 'detail' | 'work-detail'

/** The form that decides. Files may take long to go up, and the person may have left it before the decision is sent. */
export type DecisionForm = {
  isInFront: () => boolean
  /** There is nothing left to lose in it. */
  onDecided?: () => void
}

const leaveForm: Record<DecisionSource, () => unknown> = {
  detail: goBack,
  // The form and the task below it.
  'work-detail': () => pop(2),
}

/** Approve, reject, delegate: what moves a transaction on. */
export const Decisions = types
  .compose(TransactionList, TransactionDetails)
  .named('Decisions')
  .volatile(() => ({ isSubmitting: false }))
  .actions((self) => ({
    setSubmitting(isSubmitting: boolean) {
      self.isSubmitting = isSubmitting
    },
    /** The row and the page show the decision at once; the fresh record follows. */
    followDecision(id: number, status: ExpenseStatus | undefined, source: DecisionSource) {
      const row = self.transactions.find((transaction) => transaction.id === id)
      if (!row && source !== 'detail') return
      for (const held of [row, self.transactionDetailById(id)?.transactionInfo]) {
        if (status) held?.updateStatus(status)
        else held?.clearActions()
      }
      void self.fetchTransactionDetail(id)
    },
  }))
  .actions((self) => ({
    async requestDoAction(
      action: WorkflowAction,
      source: DecisionSource,
      form: DecisionForm = { isInFront: screenStaysInFront() },
    ) {
      const { visit } = self
      const isSameVisit = () => self.visit === visit
      self.setSubmitting(true)
      try {
        const { data } = (await ExpenseApi.doActionWorkflow(action)).data
        if (!isSameVisit()) return
        // A refusal can look like a success.
        if (!data?.transactionID) throw new Error('The decision was not taken')
        form.onDecided?.()
        showActionStatus({
          status: 'success',
          title: translate('expense.msgActionSuccess'),
          allowGoBack: false,
          onConfirm: () => form.isInFront() && leaveForm[source](),
        })
        self.followDecision(data.transactionID, data.status, source)
        MyEventEmitter.emit('expenseDecided', data.transactionID)
        await sleep(TASKS_FOLLOW_MS)
        if (isSameVisit()) MyEventEmitter.emit('doneActionTask')
      } catch {
        if (isSameVisit())
          showActionStatus({ status: 'fail', title: translate('general.somethingWentWrong') })
      } finally {
        if (isSameVisit()) self.setSubmitting(false)
      }
    },
  }))
  .actions((self) => ({
    /** Asks for a note in a sheet, then decides. */
    onOpenDoAction({ id, flow_actions }: Transaction, actionType: TransactionAction, source: DecisionSource) {
      const onSubmit = (note: string, delegateToDomain?: string) => {
        hideBottomSheet()
        const flowStepId = flow_actions.currentStepID
        void self.requestDoAction({ action: actionType, flowStepId, delegateToDomain, note }, source)
      }
      showBottomSheet('expenseActions', { props: { actionType, taskId: id, onSubmit } })
    },
  }))
