import type { ServerFeedPage } from '../api/serverRecords'
import type { FeedItem } from '../model/FeedItem'
import { FeedHelper } from './FeedHelper'

export const CoreServices = {
  /** One page of posts in display order. A post that cannot be read is left out, the others stay. */
  formatFeedList(page: ServerFeedPage, appLang: string): { listFeed: FeedItem[]; canPost: boolean } {
    const listFeed = page.feedIds.flatMap((id) => {
      try {
        const feed = FeedHelper.formatFeed({ ...page, feed: page.feeds[id] }, appLang)
        return feed.id ? [feed] : []
      } catch {
        return []
      }
    })
    return { listFeed, canPost: page.canPost ?? false }
  },
}
