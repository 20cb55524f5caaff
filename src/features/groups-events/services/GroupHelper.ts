import type { ServerGroup, ServerGroupEntry } from '../api/serverRecords'
import type { GroupOverview, GroupSection, PostableGroup } from '../model/GroupRecord'

const SECTIONS = [
  { key: '1', title: 'orvex.group.corporateGroups' },
  { key: '2', title: 'orvex.group.supportGroups' },
  { key: '-1', title: 'orvex.group.otherGroups' },
] as const

const sectionOf = ({ categoryId }: ServerGroup) =>
  categoryId === 1 || categoryId === 2 ? String(categoryId) : '-1'

const inSections = <Group extends GroupOverview>(groups: Group[]): GroupSection<Group>[] =>
  SECTIONS.map((section) => ({
    ...section,
    data: groups.filter((group) => sectionOf(group) === section.key),
  }))

const toOverview = (group: ServerGroup): GroupOverview => ({
  ...group,
  id: group.groupId,
  name: String(group.name ?? ''),
})

export const GroupHelper = {
  /** All three sections, also those without groups. */
  formatGroupData: ({ groups }: { groups: ServerGroup[] }) =>
    inSections(groups.filter((group) => group?.groupId).map(toOverview)),

  /** Only the sections that have groups, with the user's role in each group. */
  formatGroupDataCanPost: ({ groups }: { groups: ServerGroupEntry[] }): GroupSection<PostableGroup>[] =>
    inSections(
      groups
        .filter((entry) => entry?.group?.groupId)
        .map(({ group, currentUserRole }) => ({
          ...toOverview(group),
          roleId: currentUserRole?.roleId || 'ANONYMOUS',
        })),
    ).filter(({ data }) => data.length > 0),
}
