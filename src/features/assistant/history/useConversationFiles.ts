import { usePages } from '@/foundation/query/usePages'
import { AiChatbotServices } from '../services/AiChatbotServices'

/** The files attached to a conversation's questions, loaded again each time the drawer opens. */
export const useConversationFiles = (conversationId = '') =>
  usePages({
    queryKey: ['Assistant', 'conversationFiles', conversationId],
    initialPageParam: 1,
    queryFn: ({ pageParam }) => AiChatbotServices.getConversationAttachments(conversationId, pageParam),
    rowsIn: 'items',
    getNextPageParam: (last, pages) => (last.pagination.hasNextPage ? pages.length + 1 : undefined),
    enabled: Boolean(conversationId),
    retry: false,
    staleTime: 0,
    gcTime: 0,
    refetchOnWindowFocus: false,
  })
