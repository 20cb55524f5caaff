import { type UseQueryOptions, useQuery } from '@tanstack/react-query'
import type { DocumentDetail } from '../model/DocumentDetail'
import { WikiServices } from '../services/WikiServices'
import { wikiQueryKeys } from './wikiQueryKeys'

type Options = Omit<UseQueryOptions<DocumentDetail>, 'queryKey' | 'queryFn' | 'gcTime'>

/** A document with its texts. It leaves the cache with its page. */
export const useGetDocumentDetail = (id: string, options?: Options) =>
  useQuery({
    ...options,
    queryKey: wikiQueryKeys.documentDetail(id).queryKey,
    queryFn: () => WikiServices.getDocumentDetail(id),
    gcTime: 0,
  })
