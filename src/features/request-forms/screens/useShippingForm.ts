import { useEffect, useRef } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { mapDataShippingForm } from '@/features/work'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { useRefetchOnFocus } from '@/foundation/query/useRefetchOnFocus'
import { type DomesticShippingForm, INITIAL_DOMESTIC_SHIPPING_FORM } from '../model/shipping'
import { useQueryShippingData, useQueryShippingFormByTaskId } from '../queries/shippingQueries'

const SENDER_FIELDS = ['name', 'tel', 'siteID'] as const

/** The state of the parcel form and its options. With `taskId`, the form edits a saved request. */
export function useShippingForm(taskId?: number) {
  const isEdit = taskId !== undefined
  const form = useForm<DomesticShippingForm>({
    mode: 'onChange',
    defaultValues: INITIAL_DOMESTIC_SHIPPING_FORM,
  })
  const { control, getValues, reset, setValue, formState } = form
  // Reading `dirtyFields` makes the form track changes. Otherwise `reset` would overwrite the changed recipients.
  const isDirty = Object.keys(formState.dirtyFields).length > 0
  const infos = useQueryShippingData()
  const saved = useQueryShippingFormByTaskId(taskId ?? 0, { enabled: isEdit })
  // A save sends the whole request, so a form left open would undo changes made on another device.
  useRefetchOnFocus(workQueryKeys.shippingFormByTask(taskId ?? 0).queryKey)

  useEffect(() => {
    if (!saved.data) return
    const stored = mapDataShippingForm(saved.data) as Partial<DomesticShippingForm>
    const { additionalServices, listRecipientInfo } = stored
    reset(
      {
        ...INITIAL_DOMESTIC_SHIPPING_FORM,
        ...stored,
        additionalServices: additionalServices ?? [],
        listRecipientInfo: listRecipientInfo ?? [],
      },
      { keepDirtyValues: true },
    )
  }, [saved.data, reset])

  const filled = useRef<Partial<DomesticShippingForm['senderInfo']>>(
    INITIAL_DOMESTIC_SHIPPING_FORM.senderInfo,
  )
  const sender = infos.data?.senderInfo
  useEffect(() => {
    if (isEdit || !sender) return
    for (const field of SENDER_FIELDS) {
      const isUntouched = getValues(`senderInfo.${field}`) === filled.current[field]
      if (isUntouched && sender[field] !== undefined) setValue(`senderInfo.${field}`, sender[field])
    }
    setValue('senderInfo.address', undefined)
    filled.current = sender
  }, [sender, isEdit, getValues, setValue])

  const [siteID, carrier] = useWatch({ control, name: ['senderInfo.siteID', 'shippingDetails.carrier'] })
  const sites = infos.data?.sites ?? none
  const site = sites.find(({ id }) => id === siteID)
  const carriesData = site?.carriers ?? none
  useEffect(() => {
    // The user cannot choose a carrier for a saved request. If the office has no carriers any more, the
    // request keeps its own.
    if (!site || (isEdit && !carriesData.length) || carriesData.some(({ id }) => id === carrier)) return
    const next = carriesData[0]?.id ?? ''
    if (next !== carrier) {
      setValue('shippingDetails.carrier', next, { shouldDirty: true, shouldValidate: true })
    }
  }, [site, carriesData, isEdit, carrier, setValue])

  const lost = isEdit && saved.isError ? saved : infos
  return {
    form,
    isDirty,
    sites,
    carriesData,
    editable: !isEdit || Boolean((saved.data?.taskInfo as TaskInfo)?.allowedGeneralInfoEdit),
    isLoading: isEdit && saved.isLoading,
    /** Repeats the failed request. Undefined if no request has failed. */
    retry: lost.isError ? lost.refetch : undefined,
  }
}

type TaskInfo = { allowedGeneralInfoEdit?: boolean } | undefined
const none: never[] = []
