import { type QueryKey, useQuery } from '@tanstack/react-query'
import { type SupportFormType, supportLookups } from '@/features/contacts-support'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'

type Id = number | string

const NONE: never[] = []

/** The options of a drop-down. A failed refresh keeps the previous options. */
function useChoices<Item>(queryKey: QueryKey, queryFn: () => Promise<Item[]>, enabled = true) {
  const { data, isLoading, isPending, isError, refetch } = useQuery({
    queryKey,
    queryFn,
    enabled,
    retry: false,
  })
  return { data: data ?? (NONE as Item[]), isLoading, isPending, isError: isError && !data, refetch }
}
export type Choices<Item> = ReturnType<typeof useChoices<Item>>

export const useQuerySupportCategories = (type: SupportFormType) =>
  useChoices(eformQueryKeys.categories(type).queryKey, () => supportLookups.getCategories(type))

/** The subcategories are the same for support and feedback. */
export const useQuerySupportSubCategories = (serviceId: Id = '', cateId: Id = '') =>
  useChoices(
    eformQueryKeys.supportSubCate(serviceId, cateId).queryKey,
    () => supportLookups.getSubCategories({ serviceId, cateId }),
    Boolean(serviceId && cateId),
  )

const KEYS = { support: eformQueryKeys.supportRequestTypes, feedback: eformQueryKeys.feedBackTypes }

export const useQuerySupportRequestTypes = (type: SupportFormType, serviceId: Id = '') =>
  useChoices(
    KEYS[type](serviceId).queryKey,
    () => supportLookups.getRequestTypes({ lstServiceId: [serviceId], type }),
    Boolean(serviceId),
  )
