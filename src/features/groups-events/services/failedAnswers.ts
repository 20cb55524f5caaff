import type { FeedItem } from '@/features/feed'
import type { HashtagEntry } from '../model/GroupRecord'

export type GroupFeedPage = { listFeed: FeedItem[]; canPost: boolean }
export type HashtagPage = { data: HashtagEntry[]; total: number }

// What a failed request gives. An answer that the server sent empty looks the same and is another object, so that
// screens can tell "nothing there" from "could not be had".
export const FAILED_LIST = Object.freeze([]) as unknown as never[]
export const FAILED_FEEDS: GroupFeedPage = Object.freeze({ listFeed: [], canPost: false })
export const FAILED_HASHTAGS: HashtagPage = Object.freeze({ data: [], total: 0 })

/** For queries: a failed request fails them, so that they keep what they had. */
export function unlessFailed<Answer>(answer: Answer): Answer {
  if ([FAILED_LIST, FAILED_FEEDS, FAILED_HASHTAGS].some((failed) => failed === (answer as unknown))) {
    throw new Error('Could not be had')
  }
  return answer
}
