import { useMutation } from '@tanstack/react-query'
import { updatePinFeedsInGroup } from '@/features/groups-events/queries/groupQueryKeys'
import { showSnackBar } from '@/overlays/hosts/calls'
import { FeedServices } from '../services/FeedServices'
import { updatePinFeedDetail, updatePinNewsFeed } from './feedQueryKeys'

type Pin = { feedId: string; groupId: string; isPin: boolean }

/** Pins a post to the hot news or takes it off; a refusal changes nothing. */
export const useMutatePinFeed = () =>
  useMutation({
    mutationFn: ({ feedId, groupId, isPin }: Pin) =>
      (isPin ? FeedServices.pinFeed : FeedServices.unpinFeed)(feedId, groupId),
    onSuccess: (isDone, pin) => {
      if (!isDone) return
      updatePinNewsFeed(pin.feedId, pin.isPin)
      updatePinFeedDetail(pin.feedId, pin.isPin)
      updatePinFeedsInGroup(pin)
      showSnackBar({ txMessage: pin.isPin ? 'orvex.post.pinSuccess' : 'orvex.post.unpinSuccess' })
    },
  })
