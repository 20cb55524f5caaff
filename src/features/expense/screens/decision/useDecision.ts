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
  const { id, fromWork } = useRoute<RouteProp<{ form: DecisionPlace }, 'form'>>().params ?? {}
  const { expenseStore: store } = useStores()
  const tray = useTrayPicks()
  const form = useForm<DecisionValues>({ mode: 'onChange', defaultValues: { notes: '' } })
  const { dirtyFields, isValid } = form.formState
  const leaveFreely = useLeaveGuard(
    () => !store.isSubmitting && (Boolean(dirtyFields.notes) || tray.allAttachmentFormatted.length > 0),
  )
  // The request survives leaving the form, but not closing the page, so warn before that.
  useEffect(() => guardPageExit(() => store.isSubmitting), [store])

  const detail = store.transactionDetailById(id)
  useEffect(() => {
    // The previous screen has loaded the transaction, but not after a page reload.
    if (id && !store.transactionDetailById(id)) void store.fetchTransactionDetail(id)
  }, [store, id])

  const submit = form.handleSubmit(async (values) => {
    const flowStepId = detail?.transactionInfo?.flow_actions.currentStepID
    const decision = detail && decisionOf(values, detail)
    if (!decision || !flowStepId || store.isSubmitting) return
    const session = currentSession()
    const screen = { isInFront: screenStaysInFront(), onDecided: () => leaveFreely(() => {}) }
    // Set before the upload to disable Cancel: leaving the form would not stop the request.
    store.setSubmitting(true)
    const attachments = await tray.uploadAttachmentHandler()
    if (session !== currentSession()) return
    // Do not send the action without its files: it is final, and files cannot be added later.
    if (tray.hasUploadFailed) {
      store.setSubmitting(false)
      // A user who has left the form expects that the action was sent.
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
