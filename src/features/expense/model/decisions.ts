import { applySnapshot, getSnapshot, types } from 'mobx-state-tree'
import { translate } from '@/design-system/text/translate'
import { emitDoneActionTask } from '@/foundation/events/emitDoneActionTask'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { goBack, pop, screenStaysInFront } from '@/foundation/navigation/navigationService'
import { currentSession } from '@/foundation/state/session'
import type { TextKey } from '@/i18n/textKeys'
import { hideBottomSheet, showActionStatus, showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import type { ActionStatusOptions } from '@/overlays/hosts/types'
import { ExpenseApi, type WorkflowAction } from '../api/ExpenseApi'
import type { ExpenseStatus, TransactionAction } from './records'
import type { Transaction } from './TransactionModel'
import { TransactionDetails } from './transactionDetails'
import { TransactionList } from './transactionList'

/** Where the form was opened: on the transaction's screen or on its task. */
export type DecisionSource = 'detail' | 'work-detail'

/**
 * The screen of the form. The user may have left it before the request is sent, because uploads take time.
 */
export type DecisionScreen = {
  isInFront: () => boolean
  /** Called when the server has accepted the action. */
  onDecided?: () => void
}

const leaveForm: Record<DecisionSource, () => unknown> = {
  detail: goBack,
  // Closes the form and the task below it.
  'work-detail': () => pop(2),
}

const stateOf = ({ status, pic: { displayName } }: Transaction) =>
  status === 'in_progress' && displayName
    ? translate('expense.waitingFor', { displayName })
    : translate('expense.transactionStatus', { context: status })

/** Approves, rejects and delegates transactions. */
export const Decisions = types
  .compose(TransactionList, TransactionDetails)
  .named('Decisions')
  .volatile(() => ({ isSubmitting: false }))
  .actions((self) => ({
    setSubmitting(isSubmitting: boolean) {
      self.isSubmitting = isSubmitting
    },
    /** Shows the result in the list and on the transaction's screen at once, then reloads the transaction. */
    followDecision(id: number, status: ExpenseStatus | undefined) {
      const row = self.transactions.find((transaction) => transaction.id === id)
      for (const held of [row, self.transactionDetailById(id)?.transactionInfo]) {
        if (status) held?.updateStatus(status)
        else held?.clearActions()
      }
      void self.fetchTransactionDetail(id)
    },
  }))
  .actions((self) => ({
    /**
     * For a failed request that the server may have processed, because only the response was lost. Reloads
     * the transaction and returns it if the step no longer offers the action.
     */
    async findDecided({ flowStepId, action }: WorkflowAction) {
      const isOfStep = (transaction?: Transaction | null) =>
        transaction?.flow_actions.currentStepID === flowStepId
      const row = self.transactions.find(isOfStep)
      const page = [...self.transactionDetails.values()].find((detail) => isOfStep(detail.transactionInfo))
      const id = page?.transactionID ?? row?.id
      if (!id) return undefined
      await self.fetchTransactionDetail(id)
      const detail = self.transactionDetailById(id)
      const now = detail?.isError ? undefined : detail?.transactionInfo
      if (!now || (isOfStep(now) && now.offers(action))) return undefined
      if (row) applySnapshot(row, getSnapshot(now))
      return now
    },
  }))
  .actions((self) => ({
    async requestDoAction(
      action: WorkflowAction,
      source: DecisionSource,
      screen: DecisionScreen = { isInFront: screenStaysInFront() },
    ) {
      const session = currentSession()
      const isSameSession = () => session === currentSession()
      const leave = () => screen.isInFront() && leaveForm[source]()
      // The result page covers the whole app, so a user who has left the form only gets a short message.
      const tell = (txMessage: TextKey, options: ActionStatusOptions) =>
        screen.isInFront()
          ? showActionStatus({ title: translate(txMessage), ...options })
          : showSnackBar({ txMessage })
      self.setSubmitting(true)
      // The server can reject an action with status 200. Such a response has no `transactionID`.
      const done = await ExpenseApi.doActionWorkflow(action).then(
        ({ data }) => (data.data?.transactionID ? data.data : undefined),
        () => undefined,
      )
      const earlier = done || !isSameSession() ? undefined : await self.findDecided(action)
      if (!isSameSession()) return
      const id = done?.transactionID ?? earlier?.id
      if (id) self.transactionDetailById(id)?.setSettling(true)
      self.setSubmitting(false)
      if (!id) return tell('general.somethingWentWrong', { status: 'fail' })
      screen.onDecided?.()
      if (earlier) {
        tell('work.alreadyHandled', {
          status: 'warning',
          description: stateOf(earlier),
          onBackPress: leave,
        })
      } else {
        tell('expense.msgActionSuccess', { status: 'success', allowGoBack: false, onConfirm: leave })
        self.followDecision(id, done?.status)
      }
      MyEventEmitter.emit('expenseDecided', id)
      await emitDoneActionTask()
      self.transactionDetailById(id)?.setSettling(false)
    },
  }))
  .actions((self) => ({
    /** Asks for a note in a sheet, then sends the action. */
    onOpenDoAction({ id, flow_actions }: Transaction, actionType: TransactionAction, source: DecisionSource) {
      const onSubmit = (note: string, delegateToDomain?: string) => {
        hideBottomSheet()
        const flowStepId = flow_actions.currentStepID
        void self.requestDoAction({ action: actionType, flowStepId, delegateToDomain, note }, source)
      }
      showBottomSheet('expenseActions', { props: { actionType, taskId: id, onSubmit } })
    },
  }))
