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

/**
 * Counts views of the posts in a list. The list takes `viewCounterConfigCallbacks` as its
 * `viewabilityConfigCallbackPairs`, which must not change between renders.
 */
export function useFeedViewTracking() {
  const [{ tracker, viewCounterConfigCallbacks }] = useState(createTracking)
  useEffect(() => tracker.stopAll, [tracker])
  return { viewCounterConfigCallbacks }
}

/** Counts a view in the post detail screen. `enabled` is true once the post is on screen. */
export function useFeedDetailViewTracking(feedId: string, enabled: boolean) {
  useEffect(() => {
    if (!enabled) return
    const timer = setTimeout(() => reportView(feedId), VIEW_DELAY_MS)
    return () => clearTimeout(timer)
  }, [feedId, enabled])
}
