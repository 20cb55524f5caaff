import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { useForm } from 'react-hook-form'
import { translate } from '@/design-system/text/translate'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { currentSession } from '@/foundation/state/session'
import { useStores } from '@/foundation/state/useStores'
import { useTrayPicks } from '@/overlays/attachments/form/useTrayPicks'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { showActionStatus } from '@/overlays/hosts/calls'
import { guardPageExit } from '@/platform/page-exit'
import type { WorkflowAction } from '../../api/ExpenseApi'
import type { TransactionDetail } from '../../model/TransactionDetailModel'

export type DecisionPlace = {
  /** Of the transaction. */
  id: number
  /** Opened from the task that stands for it. */
  fromWork?: boolean
}

export type DecisionValues = { notes: string; delegateTo?: 'lead' | 'line-manager' | 'other' }

type Decision = Pick<WorkflowAction, 'action' | 'delegateToDomain' | 'isDeductedSalary'>

/**
 * What the three forms have in common: the transaction, the note, the files, and how a decision is sent. `decisionOf`
 * gives nothing while something is missing.
 */
export function useDecision(
  decisionOf: (values: DecisionValues, detail: TransactionDetail) => Decision | undefined,
) {
  const { id, fromWork } = useRoute<RouteProp<{ form: DecisionPlace }, 'form'>>().params ?? {}
  const { expenseStore: store } = useStores()
  const tray = useTrayPicks()
  const form = useForm<DecisionValues>({ mode: 'onChange', defaultValues: { notes: '' } })
  const { dirtyFields, isValid } = form.formState
  const leaveFreely = useLeaveGuard(
    () => !store.isSubmitting && (Boolean(dirtyFields.notes) || tray.allAttachmentFormatted.length > 0),
  )
  // It goes on without its form, but not without the app.
  useEffect(() => guardPageExit(() => store.isSubmitting), [store])

  const detail = store.transactionDetailById(id)
  useEffect(() => {
    // Whoever leads here has loaded it, but a page can be reloaded.
    if (id && !store.transactionDetailById(id)) void store.fetchTransactionDetail(id)
  }, [store, id])

  const submit = form.handleSubmit(async (values) => {
    const flowStepId = detail?.transactionInfo?.flow_actions.currentStepID
    const decision = detail && decisionOf(values, detail)
    if (!decision || !flowStepId || store.isSubmitting) return
    const session = currentSession()
    const screen = { isInFront: screenStaysInFront(), onDecided: () => leaveFreely(() => {}) }
    // Under way from here on: nobody should take leaving the form for a way to stop it.
    store.setSubmitting(true)
    const attachments = await tray.uploadAttachmentHandler()
    if (session !== currentSession()) return
    // A decision cannot be taken back, nor can its files follow.
    if (tray.hasUploadFailed) {
      store.setSubmitting(false)
      // Whoever has left the form takes it for sent.
      if (!screen.isInFront()) {
        showActionStatus({ status: 'fail', title: translate('general.somethingWentWrong') })
      }
      return
    }
    void store.requestDoAction(
      { ...decision, note: values.notes, flowStepId, attachments },
      fromWork ? 'work-detail' : 'detail',
      screen,
    )
  })
  return { detail, tray, form, isValid, submit, isDeciding: store.isSubmitting }
}

export type DecisionForm = ReturnType<typeof useDecision>
