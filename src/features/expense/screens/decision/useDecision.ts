import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { useForm } from 'react-hook-form'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { useTrayPicks } from '@/overlays/attachments/form/useTrayPicks'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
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
    () => Boolean(dirtyFields.notes) || tray.allAttachmentFormatted.length > 0,
  )

  const detail = store.transactionDetailById(id)
  useEffect(() => {
    // Whoever leads here has loaded it, but a page can be reloaded.
    if (id && !store.transactionDetailById(id)) void store.fetchTransactionDetail(id)
  }, [store, id])

  const submit = form.handleSubmit(async (values) => {
    const flowStepId = detail?.transactionInfo?.flow_actions.currentStepID
    const decision = detail && decisionOf(values, detail)
    if (!decision || !flowStepId || store.isSubmitting || tray.isUploading) return
    const { visit } = store
    const place = { isInFront: screenStaysInFront(), onDecided: () => leaveFreely(() => {}) }
    const attachments = await tray.uploadAttachmentHandler()
    // A decision cannot be taken back, nor can its files follow. And somebody else may have signed in.
    if (tray.hasUploadFailed || visit !== store.visit) return
    void store.requestDoAction(
      { ...decision, note: values.notes, flowStepId, attachments },
      fromWork ? 'work-detail' : 'detail',
      place,
    )
  })
  return { detail, tray, form, isValid, submit, isDeciding: store.isSubmitting }
}

export type DecisionForm = ReturnType<typeof useDecision>
