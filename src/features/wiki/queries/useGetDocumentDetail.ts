import { type UseQueryOptions, useQuery } from '@tanstack/react-query'
import type { DocumentDetail } from '../model/DocumentDetail'
import { WikiServices } from '../services/WikiServices'
import { wikiQueryKeys } from './wikiQueryKeys'

type Options = Omit<UseQueryOptions<DocumentDetail>, 'queryKey' | 'queryFn' | 'gcTime'>

/** Loads a document with its texts. Not cached after the screen unmounts. */
export const useGetDocumentDetail = (id: string, options?: Options) =>
  useQuery({
    ...options,
    queryKey: wikiQueryKeys.documentDetail(id).queryKey,
    queryFn: () => WikiServices.getDocumentDetail(id),
    gcTime: 0,
  })
