import type { GroupSection } from './GroupRecord'

/**
 * The sections that hold groups with such a name. Before anything is typed, and after the search was cleared, they
 * are shown as they are, those without groups included.
 */
export function filterGroups(sections: GroupSection[], search: string | undefined): GroupSection[] {
  if (search === undefined) return sections
  const wanted = search.toLowerCase()
  return sections
    .map((section) => ({
      ...section,
      data: section.data.filter(({ name = '' }) => name.toLowerCase().includes(wanted)),
    }))
    .filter(({ data }) => data.length > 0)
}
