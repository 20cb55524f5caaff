import { withOutsiders } from '@/features/profiles'
import type { SearchSource } from '@/foundation/query/useTextSearch'
import type { FeedPerson } from '../model/FeedItem'
import { withName } from '../services/FeedHelper'
import { findMentionUsers, findShareableUsers } from '../services/FeedServices'

const PAGE_SIZE = 10

/** Who can get a post by mail: people of the whole company, and any address outside. */
export const mailReceivers = withOutsiders<FeedPerson>({
  queryKey: (text) => ['Feed', 'mailReceivers', text],
  find: async (keyword, page) =>
    // One that cannot be read counts for the pages all the same.
    (await findShareableUsers({ keyword, page, size: PAGE_SIZE })).map(
      (person) => person && withName(person),
    ),
  hasMore: (last) => last.length === PAGE_SIZE,
})

/** Who can be named in a group's post. */
export const groupReaders = (groupId: string): SearchSource<FeedPerson> => ({
  queryKey: (text) => ['Feed', 'groupReaders', groupId, text],
  find: (text) => findMentionUsers(text, groupId),
})
