import { useEffect, useRef } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { mapDataShippingForm } from '@/features/work'
import { type DomesticShippingForm, INITIAL_DOMESTIC_SHIPPING_FORM } from '../model/shipping'
import { useQueryShippingData, useQueryShippingFormByTaskId } from '../queries/shippingQueries'

const SENDER_FIELDS = ['name', 'tel', 'siteID'] as const

/** The form of a new parcel request or, with a task's id, of a saved one, and what there is to choose from. */
export function useShippingForm(taskId?: number) {
  const isEdit = taskId !== undefined
  const form = useForm<DomesticShippingForm>({
    mode: 'onChange',
    defaultValues: INITIAL_DOMESTIC_SHIPPING_FORM,
  })
  const { control, getValues, reset, setValue, formState } = form
  const { isDirty } = formState
  const infos = useQueryShippingData()
  const saved = useQueryShippingFormByTaskId(taskId ?? 0, { enabled: isEdit })

  // What is loaded again while somebody fills the form in must not undo it.
  const wasChanged = useRef(isDirty)
  wasChanged.current = isDirty
  useEffect(() => {
    if (!saved.data || wasChanged.current) return
    const stored = mapDataShippingForm(saved.data) as Partial<DomesticShippingForm>
    const { additionalServices, listRecipientInfo } = stored
    reset({
      ...INITIAL_DOMESTIC_SHIPPING_FORM,
      ...stored,
      additionalServices: additionalServices ?? [],
      listRecipientInfo: listRecipientInfo ?? [],
    })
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
    // Nobody can choose another one for a saved request, so an office that has none left does not undo it.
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
    /** Asks again for what could not be had. */
    retry: lost.isError ? lost.refetch : undefined,
  }
}

type TaskInfo = { allowedGeneralInfoEdit?: boolean } | undefined
const none: never[] = []
