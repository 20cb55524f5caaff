import { navigate, push } from '@/foundation/navigation/navigationService'
import type { FeedItem } from '../model/FeedItem'
import type { FeedHeaderProps } from './FeedHeader'

/** What `FeedHeader` shows of a post, in lists and on the post's own screen. */
export const headerOf = (post: FeedItem, selfUserId?: string) =>
  ({
    author: post.author,
    authorGroupRole: post.authorRoleGroup,
    createdTime: post.createdAt,
    group: post.group,
    isFromUserWall: post.isFromUserWall,
    isPinned: post.isPin,
    enableOtherAction: post.author.userId === selfUserId || post.currentUserRole?.roleId === 'ADMIN',
    isShowDestination: !post.isFromUserWall || post.author.userId !== post.group.createdUserId,
  }) satisfies FeedHeaderProps

export function openAuthor({ author }: FeedItem) {
  if (author.domain) push('userDetail', { domain: author.domain })
}

export function openGroup({ group, isFromUserWall }: FeedItem) {
  if (isFromUserWall) push('userDetail', { domain: group.domainUserOwnerGroup ?? '' })
  else navigate('groupDetail', { id: group.id })
}
