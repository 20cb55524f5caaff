import { useEffect, useState } from 'react'
import { runAfterInteractions } from '@/platform/interactions'
import { createViewTracker, VIEW_DELAY_MS } from '../model/createViewTracker'
import type { FeedItem } from '../model/FeedItem'
import { FeedServices } from '../services/FeedServices'

type Changes = { changed: { item: FeedItem; isViewable: boolean }[] }

const reportView = (feedId: string) => void FeedServices.feedMetrics({ feedId, action: 'VIEW' })

const pair = (percent: number, onChange: (postId: string, isViewable: boolean) => void) => ({
  viewabilityConfig: { id: `feed-view-${percent}`, itemVisiblePercentThreshold: percent },
  onViewableItemsChanged: ({ changed }: Changes) => {
    for (const { item, isViewable } of changed) onChange(item.id, isViewable)
  },
})

function createTracking() {
  const tracker = createViewTracker((postId) => runAfterInteractions(() => reportView(postId)))
  const viewCounterConfigCallbacks = [
    pair(1, (postId, isViewable) => {
      if (!isViewable) tracker.leave(postId)
    }),
    pair(60, (postId, isViewable) => (isViewable ? tracker.start : tracker.stop)(postId)),
  ]
  return { tracker, viewCounterConfigCallbacks }
}

/** Counts views of the posts in a list, which takes the pairs as its fixed `viewabilityConfigCallbackPairs`. */
export function useFeedViewTracking() {
  const [{ tracker, viewCounterConfigCallbacks }] = useState(createTracking)
  useEffect(() => tracker.stopAll, [tracker])
  return { viewCounterConfigCallbacks }
}

/** Counts a view of the opened post. `enabled` once it is on screen. */
export function useFeedDetailViewTracking(feedId: string, enabled: boolean) {
  useEffect(() => {
    if (!enabled) return
    const timer = setTimeout(() => reportView(feedId), VIEW_DELAY_MS)
    return () => clearTimeout(timer)
  }, [feedId, enabled])
}
