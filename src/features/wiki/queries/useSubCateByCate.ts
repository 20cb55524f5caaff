import { type UseQueryOptions, useQuery } from '@tanstack/react-query'
import { queryClient } from '@/foundation/query/queryClient'
import type { CategoryPage } from '../model/CategoryPage'
import { isLostPage, WikiServices } from '../services/WikiServices'
import { wikiQueryKeys } from './wikiQueryKeys'

type Options = Omit<UseQueryOptions<CategoryPage>, 'queryKey' | 'queryFn'>

/** What a folder holds. What was known of it outlives an answer that was lost. */
export function useSubCateByCate(id: string, options?: Options) {
  const { queryKey } = wikiQueryKeys.category(id)._ctx.subCategories
  return useQuery({
    ...options,
    queryKey,
    queryFn: async () => {
      const page = await WikiServices.getCategoryByType(id)
      return isLostPage(page) ? (queryClient.getQueryData<CategoryPage>(queryKey) ?? page) : page
    },
  })
}
