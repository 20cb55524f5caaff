import { createQueryKeys } from '@lukemorales/query-key-factory'

export const commonQueryKeys = createQueryKeys('Common', {
  parseLink: (url: string) => ['@QUERY_PARSE_LINK', url],
})
