import { createQueryKeys } from '@lukemorales/query-key-factory'

export const userQueryKeys = createQueryKeys('User', {
  detail: (userId: string) => ({
    queryKey: [userId],
    contextQueries: {
      address: null,
      introduction: (a?: unknown, b?: unknown, c?: unknown) => [a, b, c],
    },
  }),
  searchColleagues: (text: string) => [text],
})
