import { useQuery } from '@tanstack/react-query'
import { commonQueryKeys } from '@/foundation/query/keys/commonQueryKeys'
import { FeedServices } from '../services/FeedServices'

/** The preview of a web address. */
export const useParseLink = (url: string) =>
  useQuery({
    queryKey: commonQueryKeys.parseLink(url).queryKey,
    queryFn: () => FeedServices.parseLink({ url }),
    enabled: !!url,
    gcTime: 180_000,
    refetchOnMount: false,
    retry: false,
  })
