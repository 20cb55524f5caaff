import { createQueryKeys } from '@/foundation/query/createQueryKeys'

export const wikiQueryKeys = createQueryKeys('Wiki', {
  documentDetail: (documentId: string) => ({
    queryKey: [documentId],
    contextQueries: { relatedDoc: null },
  }),
  category: (categoryId: string) => ({
    queryKey: [categoryId],
    contextQueries: { documents: (argument: unknown) => [argument], subCategories: null },
  }),
})
