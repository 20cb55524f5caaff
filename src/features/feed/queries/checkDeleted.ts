import { isMissing } from '@/foundation/http/isMissing'
import { queryClient } from '@/foundation/query/queryClient'
import { i18n } from '@/i18n/i18n'
import { showSnackBar } from '@/overlays/hosts/calls'
import { askFeed } from '../services/askFeed'
import { removePost } from './cachedPosts'
import { feedQueryKeys } from './feedQueryKeys'

/**
 * Call after a failed action on a post. If the post was deleted meanwhile, removes it from all lists and
 * returns true. The post detail screen then reports the deletion itself, on all other screens a message
 * appears.
 */
export async function checkDeleted(feedId: string) {
  const error = await askFeed.getFeedDetail({ feedId, appLang: i18n.language }).then(
    () => undefined,
    (failure) => failure,
  )
  if (!isMissing(error)) return false
  removePost(feedId)
  const page = queryClient.getQueryCache().find({ queryKey: feedQueryKeys.detail(feedId).queryKey })
  if (!page?.isActive()) showSnackBar({ txMessage: 'general.postDeleted' })
  return true
}
