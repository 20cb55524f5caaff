import { useEffect, useRef } from 'react'
import { type UseFormReturn, useForm, useWatch } from 'react-hook-form'
import type { SupportFormType, SupportSubCategory } from '@/features/contacts-support'
import type { SupportFormParams } from '../../area'
import { INITIAL_SUPPORT_FORM, type SupportFormValues } from '../../model/support'
import {
  type Choices,
  useQuerySupportCategories,
  useQuerySupportRequestTypes,
  useQuerySupportSubCategories,
} from '../../queries/supportQueries'

export type SupportFormState = UseFormReturn<SupportFormValues>

const sameId = (wanted: unknown) => (item: { id: unknown }) => String(item.id) === String(wanted)

/**
 * Chooses what a link has asked for, else the first of the list. After that a choice stands for as long as the list has
 * it.
 */
function useFirstChoice(
  { control, resetField }: SupportFormState,
  name: 'category' | 'subCategory' | 'requestType',
  { data }: Choices<SupportSubCategory>,
  linkedId?: number,
) {
  const chosen = useWatch({ control, name })
  const linked = useRef(linkedId)
  useEffect(() => {
    if (!data.length || (chosen && data.some(sameId(chosen.id)))) return
    const next = data.find(sameId(linked.current)) ?? data[0]
    linked.current = undefined
    resetField(name, { defaultValue: next as never })
  }, [data, chosen, name, resetField])
  return chosen
}

/** The form of a request to a service, with the lists that follow from what is chosen in it. */
export function useSupportForm(type: SupportFormType, link: SupportFormParams = {}) {
  const form: SupportFormState = useForm({ mode: 'onChange', defaultValues: INITIAL_SUPPORT_FORM })
  const { control, resetField } = form
  const category = useWatch({ control, name: 'category' })
  const categories = useQuerySupportCategories(type)
  const subCategories = useQuerySupportSubCategories(
    category?.serviceId,
    category ? String(category.id) : undefined,
  )
  const requestTypes = useQuerySupportRequestTypes(type, category?.serviceId)
  useFirstChoice(form, 'category', categories, link.cateId)
  useFirstChoice(form, 'subCategory', subCategories, link.subCateId)
  const requestType = useFirstChoice(form, 'requestType', requestTypes, link.requestTypeId)

  return {
    form,
    categories,
    subCategories,
    requestTypes,
    /** Everything that belongs to the chosen category is there. */
    isComplete:
      categories.data.length > 0 &&
      requestTypes.data.length > 0 &&
      requestType !== null &&
      !subCategories.isPending &&
      !subCategories.isError,
    /** With another category, what belonged to the last one goes. */
    restart: (picked: { id: unknown }) => {
      if (category && sameId(category.id)(picked)) return
      resetField('subCategory', { defaultValue: null })
      resetField('requestType', { defaultValue: null })
    },
  }
}
