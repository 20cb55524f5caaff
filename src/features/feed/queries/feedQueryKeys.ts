import { createQueryKeys } from '@lukemorales/query-key-factory'

export const feedQueryKeys = createQueryKeys('Feed', {
  news: null,
  detail: (postId: string) => ({ queryKey: [postId], contextQueries: { comments: null } }),
  textualContent: (postId: string, language: string, defaultLanguage: string) => [
    postId,
    language,
    defaultLanguage,
  ],
  listUsersReaction: (postId: string, commentId?: string, reactionId?: string) =>
    reactionId ? [postId, commentId, reactionId] : [postId, commentId],
})
