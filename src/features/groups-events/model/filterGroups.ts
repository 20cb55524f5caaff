import { foldForSearch } from '@/foundation/helpers/plainText'
import type { GroupSection } from './GroupRecord'

/**
 * Returns the groups whose name contains the search text, without empty sections. If `search` is undefined
 * (before the user types, or after clearing the field), returns all sections, including empty ones.
 */
export function filterGroups(sections: GroupSection[], search: string | undefined): GroupSection[] {
  if (search === undefined) return sections
  const wanted = foldForSearch(search)
  return sections
    .map((section) => ({
      ...section,
      data: section.data.filter(({ name = '' }) => foldForSearch(name).includes(wanted)),
    }))
    .filter(({ data }) => data.length > 0)
}
