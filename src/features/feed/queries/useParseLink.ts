import { useQuery } from '@tanstack/react-query'
import { commonQueryKeys } from '@/foundation/query/keys/commonQueryKeys'
import { FeedServices } from '../services/FeedServices'

/** Loads the preview of a web page. */
export const useParseLink = (url: string) =>
  useQuery({
    queryKey: commonQueryKeys.parseLink(url).queryKey,
    queryFn: () => FeedServices.parseLink({ url }),
    enabled: !!url,
    gcTime: 180_000,
    refetchOnMount: false,
    retry: false,
  })
