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
 * Selects an option if the list does not contain the current choice: the first time the option from the link,
 * otherwise the first of the list.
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

/** The state of the support and feedback forms, with the options that depend on the chosen category. */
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
    /** All options of the chosen category have loaded. */
    isComplete:
      categories.data.length > 0 &&
      requestTypes.data.length > 0 &&
      requestType !== null &&
      !subCategories.isPending &&
      !subCategories.isError,
    /** Call after a category was picked. Clears the fields that depend on the previous category. */
    restart: (picked: { id: unknown }) => {
      if (category && sameId(category.id)(picked)) return
      resetField('subCategory', { defaultValue: null })
      resetField('requestType', { defaultValue: null })
    },
  }
}
