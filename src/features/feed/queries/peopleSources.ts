import { withOutsiders } from '@/features/profiles'
import type { SearchSource } from '@/foundation/query/useTextSearch'
import type { FeedPerson } from '../model/FeedItem'
import { withName } from '../services/FeedHelper'
import { findMentionUsers, findShareableUsers } from '../services/FeedServices'

const PAGE_SIZE = 10

/** The search for recipients of a post by e-mail: all colleagues, and any address outside the company. */
export const mailReceivers = withOutsiders<FeedPerson>({
  queryKey: (text) => ['Feed', 'mailReceivers', text],
  find: async (keyword, page) =>
    // Keeps unreadable entries, because `hasMore` depends on the length of the page.
    (await findShareableUsers({ keyword, page, size: PAGE_SIZE })).map(
      (person) => person && withName(person),
    ),
  hasMore: (last) => last.length === PAGE_SIZE,
})

/** The search for users who can be mentioned in a post of the group. */
export const groupReaders = (groupId: string): SearchSource<FeedPerson> => ({
  queryKey: (text) => ['Feed', 'groupReaders', groupId, text],
  find: (text) => findMentionUsers(text, groupId),
})
