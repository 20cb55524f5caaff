import { withLocalBackend } from '@/foundation/testing/localBackend'
import { showSnackBar } from '@/overlays/hosts/calls'
import { createGroupMembers } from './createGroupMembers'
import type { GroupRoleKey } from './GroupRecord'
import { ROLE_ACTION } from './roleActions'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))

const backend = withLocalBackend()
beforeEach(() => backend.signIn('linh.nguyen'))

const open = async (groupId = 'g212') => {
  const members = createGroupMembers(groupId)
  const tab = (role: GroupRoleKey) => members.getState().tabs.find(({ key }) => key === role)!
  await members.show('ADMIN', '')
  return { members, tab }
}
const [toExpert, removeAdmin, remove] = ROLE_ACTION.ADMIN

test('the next page of members has no gaps or duplicates after moves and removals', async () => {
  const { members, tab } = await open()
  expect(tab('ADMIN')).toMatchObject({ total: 12, hasNextPage: true })
  const [moved, removed] = tab('ADMIN').members
  await members.act('ADMIN', moved, removeAdmin, 'moved')
  await members.act('ADMIN', removed, remove, 'removed')
  expect(showSnackBar).toHaveBeenLastCalledWith({ message: 'removed' })
  expect([tab('ADMIN').members.length, tab('ADMIN').total, tab('MEMBER').members]).toEqual([8, 10, [moved]])

  await members.loadMore('ADMIN')
  const admins = tab('ADMIN').members.map(({ userId }) => userId)
  expect([admins.length, new Set(admins).size]).toEqual([10, 10])

  // Opening the other tab for the first time loads its first page.
  await members.show('MEMBER', '')
  expect(tab('MEMBER').members).toHaveLength(10)
})

test('a rejected role change leaves the member lists unchanged', async () => {
  const { members, tab } = await open('g201')
  const before = members.getState().tabs
  await members.act('ADMIN', tab('ADMIN').members[0], toExpert, 'done')
  expect(members.getState().tabs).toBe(before)
  expect(showSnackBar).toHaveBeenLastCalledWith({
    txMessage: 'orvex.group.youDontHavePermissionToRemoveThisMember',
  })
})

test('the members are loaded again if the response to a removal is lost', async () => {
  const { members, tab } = await open()
  const [removed] = tab('ADMIN').members
  await backend.fail({ path: '/features/v1/social/group/kick-from-group', kind: 'lost', times: 1 })
  await members.act('ADMIN', removed, remove, 'removed')
  expect(showSnackBar).toHaveBeenLastCalledWith({ txMessage: 'general.somethingWentWrong' })
  expect(tab('ADMIN').total).toBe(11)
})

test('each role tab shows the results for the latest search text, even if responses arrive out of order', async () => {
  const { members, tab } = await open()
  await backend.fail({ path: '/features/v1/social/group/list-all-member-group', delay: 150, times: 1 })
  const slow = members.show('ADMIN', 'foster')
  await members.show('ADMIN', 'lin')
  await slow
  expect(tab('ADMIN')).toMatchObject({ search: 'lin' })
  expect(tab('ADMIN').members.map(({ domain }) => domain)).toContain('linh.nguyen')
  await members.show('MEMBER', 'lin')
  expect(tab('MEMBER').search).toBe('lin')

  await backend.fail({ path: '/features/v1/social/group/list-all-member-group', kind: 500 })
  await members.refresh('MEMBER')
  expect(members.getState().failure).toEqual({ role: 'MEMBER', search: 'lin' })
  expect(tab('MEMBER').search).toBe('lin')
})
