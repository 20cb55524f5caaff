import { createQueryKeys } from '@/foundation/query/createQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import type { DocumentDetail, WikiReaction } from '../model/DocumentDetail'

export const wikiQueryKeys = createQueryKeys('Wiki', {
  documentDetail: (documentId: string) => ({
    queryKey: [documentId],
    contextQueries: { relatedDoc: null },
  }),
  category: (categoryId: string) => ({
    queryKey: [categoryId],
    contextQueries: { documents: (argument: string) => [argument], subCategories: null },
  }),
})

/** Adds a rating to the counts of a document, if the document is cached. */
export const updateDocumentRating = (documentId: string, reaction: WikiReaction) =>
  void queryClient.setQueryData<DocumentDetail>(
    wikiQueryKeys.documentDetail(documentId).queryKey,
    (detail) =>
      detail && {
        ...detail,
        interactions: { ...detail.interactions, [reaction]: detail.interactions[reaction] + 1 },
      },
  )
