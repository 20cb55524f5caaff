import { sourceOf } from '../services/searchSources'
import type { Hit } from './hits'

/** What tells a hit from all others, those of other sources included. */
export function identityOf(hit: Hit, source = hit.source) {
  const own = hit[sourceOf(source)?.idField ?? 'id']
  return own ? `${source}-${own}` : undefined
}
