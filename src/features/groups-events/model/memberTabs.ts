import type { TextKey } from '@/i18n/textKeys'
import type { GroupMember, GroupRoleKey } from './GroupRecord'

export const MEMBER_PAGE_SIZE = 10

export type MemberTab = {
  key: GroupRoleKey
  displayName: TextKey
  renderNumberText: 'orvex.group.numberAdmin' | 'orvex.group.numberExpert' | 'orvex.group.numberMember'
  /** In the order in which they came. */
  members: GroupMember[]
  /** How many there are on the server. */
  total: number
  hasNextPage: boolean
  /** The search text the list answers; nothing before its first answer. */
  search?: string
}

const empty = { members: [], total: 0, hasNextPage: false }

/** The back end knows the roles by their place in this list, counted from 1. */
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

/** The page after the people who are listed. Moves and removals make lists of any length. */
export const nextMemberPage = ({ members }: MemberTab) => Math.floor(members.length / MEMBER_PAGE_SIZE)

const changeTab = (tabs: MemberTab[], role: GroupRoleKey, change: (tab: MemberTab) => Partial<MemberTab>) =>
  tabs.map((tab) => (tab.key === role ? { ...tab, ...change(tab) } : tab))

type Page = { page: number; search: string; members: GroupMember[]; total: number }

export const addMembers = (tabs: MemberTab[], role: GroupRoleKey, answer: Page) =>
  changeTab(tabs, role, ({ members }) => {
    // A person who was moved here comes a second time with their place on the server.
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
