import { FeedServices } from '../services/FeedServices'
import type { MentionCandidate } from './mentionText'

// One list for all moments without a mention, so that nothing is drawn again for it.
const NOBODY: MentionCandidate[] = []

/**
 * Looks colleagues up while their name is typed. Only the answer to the latest keyword is shown; without a keyword
 * nobody is, and what is under way no longer counts.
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
