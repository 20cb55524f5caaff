import { type UseQueryOptions, useQuery } from '@tanstack/react-query'
import type { Document } from '../model/Document'
import { WikiServices } from '../services/WikiServices'
import { wikiQueryKeys } from './wikiQueryKeys'

type Options = Omit<UseQueryOptions<Document[]>, 'queryKey' | 'queryFn'>

/** Loads the documents related to a document. */
export const useRelatedDocument = (documentId: string, options?: Options) =>
  useQuery({
    ...options,
    queryKey: wikiQueryKeys.documentDetail(documentId)._ctx.relatedDoc.queryKey,
    queryFn: async () => {
      const documents = await WikiServices.getRelatedDocumentDetail(documentId)
      if (!documents) throw new Error('Cached related document not found')
      return documents
    },
  })
