import { apiClient } from '@/foundation/http/apiClient'
import { inPath } from '@/foundation/http/inPath'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type {
  CommentBody,
  CommentEdit,
  FeedCreation,
  ReactedUserPage,
  ServerComment,
  ServerFeedEntry,
  ServerFeedPage,
} from './serverRecords'

/** `page` counts from 0. With `commentId` the list holds the replies to that comment. */
export type CommentListParams = { feedId: string; page: number; size: number; commentId?: string }
export type ShareableUserSearch = { keyword: string; groupId?: string; page: number; size: number }
export type ViewMetric = { feedId: string; action: 'VIEW' }

const { get, post, delete: remove } = apiClient

const setPin = (feedId: string, groupId: string, isPin: boolean) =>
  post('/features/v2/social/hotNews/pinOrUnpinHotNews', { feedId, groupId, isPin })

const react = (params: object) => post('/features/v2/social/like/react', undefined, { params })

const reactedUsers = (params: object) =>
  get<ReactedUserPage>('/features/v2/social/like/list-user-react', { params })

const searchUsers = (params: object) => get<{ users?: unknown }>('/users/v1/user/search', { params })

/** `reactIcon` is a reaction, "remove" to withdraw one, or "all" to list them. */
export const FeedApi = {
  createFeed: (feed: FeedCreation) => post<ServerFeedEntry>('/features/v2/social/feed/post', feed),
  reactFeed: ({ feedId, action }: { feedId: string; action: string }) => react({ feedId, reactIcon: action }),
  pinFeed: (feedId: string, groupId: string) => setPin(feedId, groupId, true),
  unpinFeed: (feedId: string, groupId: string) => setPin(feedId, groupId, false),
  deleteFeed: (feedId: string) => remove(`/features/v1/social/feed/delete/${inPath(feedId)}`),
  getFeeds: (offset: number, limit = 5) =>
    get<ServerFeedPage>('/features/v2/social/feed/list-user-home', { params: { offset, limit } }),
  getFeedDetail: (feedId: string) =>
    get<ServerFeedEntry>(`/features/v2/social/feed/detail/${inPath(feedId)}`),
  getFeedReactedUsers: (feedId: string, reactIcon: string, offset: number, limit: number) =>
    reactedUsers({ feedId, reactIcon, offset, limit }),

  commentFeed: (comment: CommentBody) => post<ServerComment>('/features/v1/social/comment/post', comment),
  reactComment: (feedId: string, commentId: string, reactIcon: string) =>
    react({ feedId, reactIcon, commentId }),
  editComment: ({ feedId, message, parentCommentId, attachment, commentId }: CommentEdit) =>
    post<ServerComment>('/features/v1/social/comment/edit', {
      feedId,
      message,
      parentCommentId,
      attachment,
      commentId,
    }),
  deleteComment: (commentId: string) =>
    remove('/features/v1/social/comment/delete', { params: { commentId } }),
  getCommentReactions: (
    feedId: string,
    commentId: string,
    reactIcon: string,
    offset: number,
    limit: number,
  ) => reactedUsers({ feedId, reactIcon, offset, limit, commentId }),
  getCommentList: (params: CommentListParams) =>
    get<{ comments?: ServerComment[]; hasMore?: boolean }>('/features/v1/social/comment/list', { params }),

  searchShareableUser: ({ keyword, groupId, page, size }: ShareableUserSearch) =>
    searchUsers({ textSearch: keyword, groupId, page, size }),
  searchMentionUsers: (textSearch: string, groupId?: string) =>
    searchUsers({ textSearch, page: 0, size: 10, groupId }),
  shareEmail: (mail: { feedId: string; toEmails: string[] }) =>
    post('/features/v1/social/feed/shareToMail', mail),
  shareLink: (feedId: string) => get<string>(`/features/v2/social/feed/${inPath(feedId)}/share`),

  /** A lost view does not matter, so its error is not tracked. */
  feedMetrics: (params: ViewMetric) =>
    post('/features/v1/social/view/viewFeed', undefined, { params, isAutoTrackingError: false }),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    FeedApi: typeof FeedApi
  }
}
registerApis({ FeedApi })
