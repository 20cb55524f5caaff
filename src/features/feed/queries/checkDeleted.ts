import { isMissing } from '@/foundation/http/isMissing'
import { queryClient } from '@/foundation/query/queryClient'
import { i18n } from '@/i18n/i18n'
import { showSnackBar } from '@/overlays/hosts/calls'
import { askFeed } from '../services/askFeed'
import { removePost } from './cachedPosts'
import { feedQueryKeys } from './feedQueryKeys'

/**
 * For what could not be done with a post: somebody may have deleted it meanwhile. Then it leaves all lists, and the
 * answer is yes. An opened post says so itself; elsewhere the reader is told here.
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
