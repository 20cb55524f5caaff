import { UserServices } from '@/features/profiles'
import { queryClient } from '@/foundation/query/queryClient'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { showSnackBar } from '@/overlays/hosts/calls'
import { groupQueryKeys } from '../queries/groupQueryKeys'
import { createGroupMembers } from './createGroupMembers'
import type { GroupRoleKey } from './GroupRecord'
import { ROLE_ACTION } from './roleActions'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))

const backend = withLocalBackend()
beforeEach(() => backend.signIn('linh.nguyen'))

const { queryKey } = groupQueryKeys.detail('g212')
afterEach(() => queryClient.clear())

const open = async (groupId = 'g212') => {
  queryClient.setQueryData(queryKey, { totalMember: 42 })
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
  expect(queryClient.getQueryData(queryKey)).toEqual({ totalMember: 41 })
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

const REMOVE = '/features/v1/social/group/kick-from-group'
const CHANGE_ROLE = '/features/v1/admin/group/change-role-member'
const LOOK_UP = '/users/v1/profile/searchByKeywordInGroup'
const FAILED = { txMessage: 'general.somethingWentWrong' }
const DONE = { message: 'done' }

test.each([
  ['a removal without a response', remove, { [REMOVE]: 'lost' }, DONE, 11],
  ['a new role without a response', removeAdmin, { [CHANGE_ROLE]: 'lost' }, DONE, 11],
  ['a failed removal', remove, { [REMOVE]: 500 }, FAILED, 12],
  ['a removal that cannot be looked up', remove, { [REMOVE]: 'lost', [LOOK_UP]: 500 }, FAILED, 11],
] as const)('the message and the lists follow the server: %s', async (_, action, faults, message, total) => {
  const { members, tab } = await open()
  for (const [path, kind] of Object.entries(faults)) await backend.fail({ path, kind })
  const { searchUserExternalGroup } = UserServices
  jest.spyOn(UserServices, 'searchUserExternalGroup').mockImplementationOnce(async (search) => {
    await members.show('MEMBER', '') // the user opens another tab before the look-up ends
    return searchUserExternalGroup(search)
  })
  await members.act('ADMIN', tab('ADMIN').members[0], action, 'done')
  expect(showSnackBar).toHaveBeenLastCalledWith(message)
  expect(tab('ADMIN').total).toBe(total)
  expect(queryClient.getQueryState(queryKey)?.isInvalidated).toBe(action === remove)
  const reopened = await open()
  await reopened.members.show('MEMBER', '')
  expect(members.getState().tabs).toEqual(reopened.members.getState().tabs)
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
  expect(members.getState().failures).toEqual({ MEMBER: 'lin' })
  expect(tab('MEMBER').search).toBe('lin')
})
