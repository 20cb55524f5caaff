import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { queryClient } from '@/foundation/query/queryClient'
import { showActionSheet, showBottomSheet } from '@/overlays/hosts/calls'
import type { FeedItem } from '../model/FeedItem'
import { feedQueryKeys } from '../queries/feedQueryKeys'
import { changePages, type PagedList } from '../queries/pagedList'
import { FeedServices } from '../services/FeedServices'

export type PinPost = (pin: { feedId: string; groupId: string; isPin: boolean }) => void

/** The lists load again when they hear of it, which takes a while once many pages are open. */
const hideFromNews = (postId: string) =>
  queryClient.setQueryData<PagedList<FeedItem>>(
    feedQueryKeys.news.queryKey,
    (list) =>
      list &&
      changePages(list, (page) =>
        page.some(({ id }) => id === postId) ? page.filter(({ id }) => id !== postId) : page,
      ),
  )

const confirmDelete = ({ id, group }: FeedItem) =>
  showActionSheet({
    txMessage: 'orvex.post.deleteFeedConfirm',
    txLabelConfirm: 'general.yes',
    onConfirm: async () => {
      if (!(await FeedServices.deleteFeed(id))) return
      hideFromNews(id)
      MyEventEmitter.emit('feedDeleted', { groupId: group.id })
    },
  })

/** Offers what the viewer may do with a post, and does it. */
export function openPostActions(post: FeedItem, isOwner: boolean, pinPost: PinPost) {
  const pin = (isPin: boolean) => pinPost({ feedId: post.id, groupId: post.group.id, isPin })
  const actions: Record<string, () => void> = {
    Delete: () => confirmDelete(post),
    Pin: () => pin(true),
    Unpin: () => pin(false),
  }
  showBottomSheet('feedAction', {
    props: {
      onSelectedAction: (action: string) => actions[action]?.(),
      groupUserRole: post.currentUserRole?.roleId ?? 'ANONYMOUS',
      hasPinned: post.isPin,
      isOwnerFeed: isOwner,
      isUserWall: post.isFromUserWall,
    },
  })
}
