import { useInfiniteQuery } from '@tanstack/react-query'
import { useMemo } from 'react'
import { withoutRepeats } from '@/foundation/query/pagedList'
import { AiChatbotServices } from '../services/AiChatbotServices'

/** The files that went with a conversation's questions, asked for anew at each opening. */
export function useConversationFiles(conversationId = '') {
  const query = useInfiniteQuery({
    queryKey: ['Assistant', 'conversationFiles', conversationId],
    initialPageParam: 1,
    queryFn: ({ pageParam }) => AiChatbotServices.getConversationAttachments(conversationId, pageParam),
    getNextPageParam: (last, pages) => (last.pagination.hasNextPage ? pages.length + 1 : undefined),
    enabled: Boolean(conversationId),
    // Offline it fails like any other request, in place of waiting without an end.
    networkMode: 'always',
    retry: false,
    staleTime: 0,
    gcTime: 0,
    refetchOnWindowFocus: false,
  })
  const { data, isFetching, isError, hasNextPage, fetchNextPage } = query
  const files = useMemo(() => withoutRepeats(data?.pages.map(({ items }) => items) ?? []).flat(), [data])
  return { files, isFetching, isError, hasNextPage, fetchNextPage }
}
