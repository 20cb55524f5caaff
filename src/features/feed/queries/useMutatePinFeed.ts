import { useMutation } from '@tanstack/react-query'
import { showSnackBar } from '@/overlays/hosts/calls'
import { FeedServices } from '../services/FeedServices'
import { changePost } from './cachedPosts'

type Pin = { feedId: string; groupId: string; isPin: boolean }

/** Pins a post to the hot news or unpins it. A failed request changes nothing. */
export const useMutatePinFeed = () =>
  useMutation({
    mutationFn: ({ feedId, groupId, isPin }: Pin) =>
      (isPin ? FeedServices.pinFeed : FeedServices.unpinFeed)(feedId, groupId),
    onSuccess: (isDone, pin) => {
      if (!isDone) return
      changePost(pin.feedId, () => ({ isPin: pin.isPin }))
      showSnackBar({ txMessage: pin.isPin ? 'orvex.post.pinSuccess' : 'orvex.post.unpinSuccess' })
    },
  })
