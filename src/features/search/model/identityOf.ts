import { sourceOf } from '../services/searchSources'
import type { Hit } from './hits'

/** Returns an id that is unique among the hits of all sources. */
export function identityOf(hit: Hit, source = hit.source) {
  const own = hit[sourceOf(source)?.idField ?? 'id']
  return own ? `${source}-${own}` : undefined
}
