import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { currentSession } from '@/foundation/state/session'
import { showActionSheet, showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import type { FeedItem } from '../model/FeedItem'
import { removePost } from '../queries/cachedPosts'
import { checkDeleted } from '../queries/checkDeleted'
import { FeedServices } from '../services/FeedServices'

export type PinPost = (pin: { feedId: string; groupId: string; isPin: boolean }) => void

/** What whoever shows the post does about its deletion. */
export type DeletionSteps = { onCancel?: () => void; onDeleted?: () => void }

const confirmDelete = ({ id, group }: FeedItem, { onCancel, onDeleted }: DeletionSteps) =>
  showActionSheet({
    txMessage: 'orvex.post.deleteFeedConfirm',
    txLabelConfirm: 'general.yes',
    onCancel,
    onConfirm: async () => {
      const session = currentSession()
      // The answer alone may have been lost.
      const isDeleted = (await FeedServices.deleteFeed(id)) || (await checkDeleted(id))
      if (session !== currentSession()) return
      if (!isDeleted) return showSnackBar({ txMessage: 'general.somethingWentWrong' })
      onDeleted?.()
      // The lists load again when they hear of it, which takes a while once many pages are open.
      removePost(id)
      MyEventEmitter.emit('feedDeleted', { groupId: group.id })
    },
  })

/** Offers what the viewer may do with a post, and does it. */
export function openPostActions(
  post: FeedItem,
  isOwner: boolean,
  pinPost: PinPost,
  steps: DeletionSteps = {},
) {
  const pin = (isPin: boolean) => pinPost({ feedId: post.id, groupId: post.group.id, isPin })
  const actions: Record<string, () => void> = {
    Delete: () => confirmDelete(post, steps),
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
