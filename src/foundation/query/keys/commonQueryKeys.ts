import { createQueryKeys } from '@/foundation/query/createQueryKeys'

export const commonQueryKeys = createQueryKeys('Common', {
  parseLink: (url: string) => ['@QUERY_PARSE_LINK', url],
})
