import { isAxiosError } from 'axios'
import { formatRecipientsForEditPost } from '@/features/work'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import { showSnackBar } from '@/overlays/hosts/calls'
import { tellCodesUsedUp, tellParcelsSent } from '../components/shipping/tellParcelsSent'
import type { DomesticShippingForm } from '../model/shipping'
import { useMutateSubmitEditShippingForm, useMutateSubmitShippingForm } from '../queries/shippingQueries'
import { tellFailure } from '../services/tellFailure'

const hasNoCodes = (error: unknown) =>
  isAxiosError(error) && error.response?.data?.customCode === 'CODE_BILL_LIMITED'

/** Sends a new request, or saves a changed one, and tells how that ended. */
export function useSendParcels(taskId: number | undefined, onSaved: () => void) {
  const create = useMutateSubmitShippingForm()
  const edit = useMutateSubmitEditShippingForm(taskId ?? 0)

  const createWith = async (values: DomesticShippingForm, isStillHere: () => boolean) => {
    const id = (await create.mutateAsync(values))?.[0]?.ID
    if (!id) throw new Error('The new request has no id')
    if (isStillHere()) return tellParcelsSent(id, isStillHere)
    MyEventEmitter.emit('createRequestSuccess')
    showSnackBar({ txMessage: 'work.shippingRecord' })
  }
  const save = async (values: DomesticShippingForm, isStillHere: () => boolean) => {
    const listRecipientInfo = formatRecipientsForEditPost(values.listRecipientInfo)
    await edit.mutateAsync({ ...values, listRecipientInfo })
    if (isStillHere()) onSaved()
  }
  return async (values: DomesticShippingForm) => {
    const isStillHere = screenStaysInFront()
    try {
      await (taskId === undefined ? createWith : save)(values, isStillHere)
    } catch (error) {
      if (taskId === undefined && hasNoCodes(error) && isStillHere()) tellCodesUsedUp()
      else tellFailure(isStillHere)
    }
  }
}
