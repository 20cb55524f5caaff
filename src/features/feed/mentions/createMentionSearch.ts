import { FeedServices } from '../services/FeedServices'
import type { MentionCandidate } from './mentionText'

// A constant, so that an empty result causes no re-render.
const NOBODY: MentionCandidate[] = []

/**
 * Searches for colleagues while the user is typing a name. Only the response to the latest keyword counts.
 * Without a keyword the list is cleared, and a response in flight is ignored.
 */
export function createMentionSearch(show: (people: MentionCandidate[]) => void) {
  let latest = 0
  return async (keyword: string | undefined, groupId: string) => {
    latest += 1
    const own = latest
    if (keyword === undefined) return show(NOBODY)
    const people = await FeedServices.searchMentionUsers(keyword, groupId)
    if (own === latest) show(people)
  }
}
