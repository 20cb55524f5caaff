import { isMissing } from '@/foundation/http/isMissing'
import { i18n } from '@/i18n/i18n'
import { showSnackBar } from '@/overlays/hosts/calls'
import { askFeed } from '../services/askFeed'
import { removePost } from './cachedPosts'

/**
 * For what could not be done with a post: somebody may have deleted it meanwhile. Then it leaves all lists, the reader
 * is told, and the answer is yes.
 */
export async function checkDeleted(feedId: string) {
  const error = await askFeed.getFeedDetail({ feedId, appLang: i18n.language }).then(
    () => undefined,
    (failure) => failure,
  )
  if (!isMissing(error)) return false
  removePost(feedId)
  showSnackBar({ txMessage: 'general.postDeleted' })
  return true
}
