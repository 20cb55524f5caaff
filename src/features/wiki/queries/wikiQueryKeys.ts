import { createQueryKeys } from '@lukemorales/query-key-factory'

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
