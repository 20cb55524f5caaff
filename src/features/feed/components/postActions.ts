import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { currentSession } from '@/foundation/state/session'
import { showActionSheet, showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import type { FeedItem } from '../model/FeedItem'
import { removePost } from '../queries/cachedPosts'
import { checkDeleted } from '../queries/checkDeleted'
import { FeedServices } from '../services/FeedServices'

export type PinPost = (pin: { feedId: string; groupId: string; isPin: boolean }) => void

/** The callbacks for the deletion of a post. */
export type DeletionSteps = { onCancel?: () => void; onDeleted?: () => void }

const confirmDelete = ({ id, group }: FeedItem, { onCancel, onDeleted }: DeletionSteps) =>
  showActionSheet({
    txMessage: 'orvex.post.deleteFeedConfirm',
    txLabelConfirm: 'general.yes',
    onCancel,
    onConfirm: async () => {
      const session = currentSession()
      // The server may have deleted the post although its response was lost.
      const isDeleted = (await FeedServices.deleteFeed(id)) || (await checkDeleted(id))
      if (session !== currentSession()) return
      if (!isDeleted) return showSnackBar({ txMessage: 'general.somethingWentWrong' })
      onDeleted?.()
      // Removes the post from the cache at once, because the lists take a while to reload if they have many
      // pages.
      removePost(id)
      MyEventEmitter.emit('feedDeleted', { groupId: group.id })
    },
  })

/** Shows the actions that the user may take on a post, and runs the chosen one. */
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
