import { type GlobalSearchKey, GlobalSearchKeys } from '@/foundation/constants/AppConstants'
import type { Hit } from './hits'

export type SourceEntry = { id: GlobalSearchKey; displayName: string; type?: string }
export type SearchSection = { type: SourceEntry; data: Hit[] }

/** All sources, in the order in which they are offered. */
export const SOURCE_ENTRIES = Object.values(GlobalSearchKeys) as SourceEntry[]

/** Groups hits by source, in the order in which the sources first occur. Skips hits of unknown sources. */
export function sectionsOf(hits: readonly Hit[]): SearchSection[] {
  const sections = new Map<string, SearchSection>()
  for (const hit of hits) {
    const type = SOURCE_ENTRIES.find(({ id }) => id === hit.source)
    if (!type || type.id === 'all') continue
    const section = sections.get(type.id)
    if (section) section.data.push(hit)
    else sections.set(type.id, { type, data: [hit] })
  }
  return [...sections.values()]
}
