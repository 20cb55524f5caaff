import { isAxiosError } from 'axios'
import isEqual from 'react-fast-compare'
import { formatRecipientsForEditPost } from '@/features/work'
import { isRefused } from '@/foundation/http/isRefused'
import { useSendForm } from '@/overlays/form/useSendForm'
import { tellCodesUsedUp, tellParcelsSent } from '../components/shipping/tellParcelsSent'
import type { DomesticShippingForm } from '../model/shipping'
import { useMutateSubmitEditShippingForm, useMutateSubmitShippingForm } from '../queries/shippingQueries'
import { askSavedParcels, findParcels, markTold } from '../services/findArrived'

const explain = (error: unknown) => {
  const hasNoCodes = isAxiosError(error) && error.response?.data?.customCode === 'CODE_BILL_LIMITED'
  if (hasNoCodes) tellCodesUsedUp()
  return hasNoCodes
}

const toChange = ({ additionalServices, listRecipientInfo, ...rest }: DomesticShippingForm) => ({
  ...rest,
  // The server can send null for a saved request without services.
  additionalServices: additionalServices ?? [],
  listRecipientInfo: formatRecipientsForEditPost(listRecipientInfo),
})

/**
 * Returns the function that sends a new request or saves a changed one, and shows the result. `leaveFreely` comes
 * from the form's `useLeaveGuard`.
 */
export function useSendParcels(taskId: number | undefined, leaveFreely: (leave?: () => void) => void) {
  const create = useMutateSubmitShippingForm()
  const edit = useMutateSubmitEditShippingForm(taskId ?? 0)

  const sendNew = async (values: DomesticShippingForm) => {
    const id = (await create.mutateAsync(values))?.[0]?.ID
    if (!id) throw new Error('The new request has no id')
    markTold(id)
    return id
  }
  const save = async (values: DomesticShippingForm) => {
    const change = toChange(values)
    try {
      await edit.mutateAsync(change)
    } catch (error) {
      // The change may have been saved although its response was lost.
      if (isRefused(error) || !isEqual(toChange(await askSavedParcels(taskId ?? 0)), change)) throw error
    }
  }

  const sending = useSendForm(sendNew, {
    txSent: 'work.shippingRecord',
    findArrived: findParcels,
    onSent: (id) => leaveFreely(() => tellParcelsSent(id)),
    explain,
  })
  const saving = useSendForm(save, { onSent: () => leaveFreely() })
  const { mutateAsync } = taskId === undefined ? sending : saving
  return (values: DomesticShippingForm) => mutateAsync(values).catch(() => undefined)
}
