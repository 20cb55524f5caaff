import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useForm } from 'react-hook-form'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { pageOf } from '@/foundation/navigation/pageOf'
import { currentSession } from '@/foundation/state/session'
import { useStores } from '@/foundation/state/useStores'
import { useTrayPicks } from '@/overlays/attachments/form/useTrayPicks'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { guardPageExit } from '@/platform/page-exit'
import type { WorkflowAction } from '../../api/ExpenseApi'
import type { TransactionDetail } from '../../model/TransactionDetailModel'

export type DecisionPlace = {
  /** The id of the transaction. */
  id: number
  /** The form was opened on the transaction's task. */
  fromWork?: boolean
}

export type DecisionValues = { notes: string; delegateTo?: 'lead' | 'line-manager' | 'other' }

type Decision = Pick<WorkflowAction, 'action' | 'delegateToDomain' | 'isDeductedSalary'>

/**
 * The shared logic of the three forms: the transaction, the note, the attachments, and the request.
 * `decisionOf` returns undefined while required input is missing.
 */
export function useDecision(
  decisionOf: (values: DecisionValues, detail: TransactionDetail) => Decision | undefined,
) {
  const { key, params } = useRoute<RouteProp<{ form: DecisionPlace }, 'form'>>()
  const { id, fromWork } = params ?? {}
  const { expenseStore: store } = useStores()
  const { tray, count } = useTrayPicks()
  const form = useForm<DecisionValues>({ mode: 'onChange', defaultValues: { notes: '' } })
  const { dirtyFields, isValid } = form.formState
  const [isDecided, setDecided] = useState(false)
  useLeaveGuard(() => !isDecided && !store.isSubmitting && (Boolean(dirtyFields.notes) || count() > 0))
  // A decided form would offer the next step to a user who returns to it.
  const isCovered = !useIsFocused()
  useEffect(() => {
    if (isDecided && isCovered) pageOf(key).close()
  }, [isDecided, isCovered, key])
  // The request survives leaving the form, but not closing the page, so warn before that.
  useEffect(() => guardPageExit(() => store.isSubmitting), [store])

  const detail = store.transactionDetailById(id)
  const isDeciding = () => store.isSubmitting || Boolean(detail?.isSettling)
  useEffect(() => {
    // The previous screen has loaded the transaction, but not after a page reload.
    if (id && !store.transactionDetailById(id)) void store.fetchTransactionDetail(id)
  }, [store, id])

  const submit = form.handleSubmit(async (values) => {
    const flowStepId = detail?.transactionInfo?.flow_actions.currentStepID
    const decision = detail && decisionOf(values, detail)
    if (!decision || !flowStepId || isDeciding()) return
    const session = currentSession()
    const screen = { isInFront: screenStaysInFront(), onDecided: () => setDecided(true) }
    // Set before the upload to disable Cancel: leaving the form would not stop the request.
    store.setSubmitting(true)
    const attachments = await tray.uploadAttachmentHandler()
    if (session !== currentSession()) return
    // Do not send the action without its files: it is final, and files cannot be added later.
    if (tray.hasUploadFailed) return store.setSubmitting(false)
    void store.requestDoAction(
      { ...decision, note: values.notes, flowStepId, attachments },
      fromWork ? 'work-detail' : 'detail',
      screen,
    )
  })
  return { detail, tray, form, isValid, submit, isDeciding: isDeciding() }
}

export type DecisionForm = ReturnType<typeof useDecision>
