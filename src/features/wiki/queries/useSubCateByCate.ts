import { type UseQueryOptions, useQuery } from '@tanstack/react-query'
import type { CategoryPage } from '../model/CategoryPage'
import { wikiLookups } from '../services/wikiLookups'
import { wikiQueryKeys } from './wikiQueryKeys'

type Options = Omit<UseQueryOptions<CategoryPage>, 'queryKey' | 'queryFn'>

/** Loads the contents of a folder. */
export const useSubCateByCate = (id: string, options?: Options) =>
  useQuery({
    ...options,
    queryKey: wikiQueryKeys.category(id)._ctx.subCategories.queryKey,
    queryFn: () => wikiLookups.getCategoryByType(id),
  })
