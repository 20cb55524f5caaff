import { mergeQueryKeys } from '@lukemorales/query-key-factory'
import { feedQueryKeys } from '@/features/feed/queries/feedQueryKeys'
import { eventQueryKeys } from '@/features/groups-events/queries/eventQueryKeys'
import { groupQueryKeys } from '@/features/groups-events/queries/groupQueryKeys'
import { userQueryKeys } from '@/features/profiles/queries/userQueryKeys'
import { wikiQueryKeys } from '@/features/wiki/queries/wikiQueryKeys'
import { assetQueryKeys } from '@/features/working-tools/queries/assetQueryKeys'
import { commonQueryKeys } from '@/foundation/query/keys/commonQueryKeys'
import { contactQueryKeys } from '@/foundation/query/keys/contactQueryKeys'
import { eformQueryKeys } from '@/foundation/query/keys/eformQueryKeys'
import { galleryQueryKeys } from '@/foundation/query/keys/galleryQueryKeys'
import { globalSearchQueryKeys } from '@/foundation/query/keys/globalSearchQueryKeys'
import { notificationQueryKeys } from '@/foundation/query/keys/notificationQueryKeys'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'

/**
 * The query keys by domain. Nothing in the app reads this table, so a new area need not be added: features
 * import the one factory they need.
 */
export const QueryKeysManager = mergeQueryKeys(
  commonQueryKeys,
  feedQueryKeys,
  eventQueryKeys,
  wikiQueryKeys,
  assetQueryKeys,
  eformQueryKeys,
  userQueryKeys,
  contactQueryKeys,
  groupQueryKeys,
  galleryQueryKeys,
  notificationQueryKeys,
  workQueryKeys,
  globalSearchQueryKeys,
)
