// The exports for other features. The components have an index of their own.
export { FeedApi } from './api/FeedApi'
export type { ServerFeedPage } from './api/serverRecords'
export type {
  CommentAttachment,
  EventOverviewItem,
  FeedMedia,
  PostAttachments,
} from './model/attachments'
export type { CommentContent, FeedComment } from './model/FeedComment'
export type { FeedGroup, FeedItem, FeedPerson, FeedSupportContact, GroupRole } from './model/FeedItem'
export { INITIAL_COMMENT_REACTION, type ReactionSummary } from './model/reactions'
export { changePost, HOLDS_POSTS, removePost } from './queries/cachedPosts'
export { feedQueryKeys } from './queries/feedQueryKeys'
export { useFeedViewTracking } from './queries/useFeedViewTracking'
export { useParseLink } from './queries/useParseLink'
export { fetchFeeds } from './queries/useQueryNewsFeed'
export { CoreServices } from './services/CoreServices'
export { FeedHelper } from './services/FeedHelper'
export { FeedServices } from './services/FeedServices'
export { FeedFormatHelper, formatEventOverview, formatFeedAttachment } from './services/formatFeedAttachment'
