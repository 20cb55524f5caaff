import type { TextKey } from '@/i18n/textKeys'
import type { GroupMember, GroupRoleKey } from './GroupRecord'

export const MEMBER_PAGE_SIZE = 10

export type MemberTab = {
  key: GroupRoleKey
  displayName: TextKey
  renderNumberText: 'orvex.group.numberAdmin' | 'orvex.group.numberExpert' | 'orvex.group.numberMember'
  /** In the order in which they were added. */
  members: GroupMember[]
  /** The number of members on the server. */
  total: number
  hasNextPage: boolean
  /** The search text for which the list was loaded. Undefined until the first response. */
  search?: string
}

const empty = { members: [], total: 0, hasNextPage: false }

/** The server identifies a role by its position in this list, counted from 1. */
export const TAB_OPTIONS: MemberTab[] = [
  { key: 'ADMIN', displayName: 'orvex.group.admin', renderNumberText: 'orvex.group.numberAdmin', ...empty },
  {
    key: 'EXPERT',
    displayName: 'orvex.group.expert',
    renderNumberText: 'orvex.group.numberExpert',
    ...empty,
  },
  {
    key: 'MEMBER',
    displayName: 'orvex.group.memberTab',
    renderNumberText: 'orvex.group.numberMember',
    ...empty,
  },
]

export const roleCode = (role: GroupRoleKey) => TAB_OPTIONS.findIndex(({ key }) => key === role) + 1

/** The next page to load. Moves and removals can leave an incomplete last page, which is loaded again. */
export const nextMemberPage = ({ members }: MemberTab) => Math.floor(members.length / MEMBER_PAGE_SIZE)

const changeTab = (tabs: MemberTab[], role: GroupRoleKey, change: (tab: MemberTab) => Partial<MemberTab>) =>
  tabs.map((tab) => (tab.key === role ? { ...tab, ...change(tab) } : tab))

type Page = { page: number; search: string; members: GroupMember[]; total: number }

export const addMembers = (tabs: MemberTab[], role: GroupRoleKey, answer: Page) =>
  changeTab(tabs, role, ({ members }) => {
    // A member who was moved to this role is already in the list when the server's page with them arrives.
    const listed = new Set(answer.page ? members.map((person) => person?.userId) : [])
    const fresh = answer.members.filter((person) => !listed.has(person?.userId))
    return {
      members: answer.page ? [...members, ...fresh] : fresh,
      total: answer.total,
      hasNextPage: answer.members.length === MEMBER_PAGE_SIZE,
      search: answer.search,
    }
  })

export const dropMember = (tabs: MemberTab[], role: GroupRoleKey, domain: string) =>
  changeTab(tabs, role, ({ members, total }) => ({
    members: members.filter((member) => member?.domain !== domain),
    total: total - 1,
  }))

export const moveMember = (tabs: MemberTab[], from: GroupRoleKey, to: GroupRoleKey, member: GroupMember) =>
  changeTab(dropMember(tabs, from, member.domain), to, ({ members, total }) => ({
    members: [...members, member],
    total: total + 1,
  }))
