import { withLocalBackend } from '@/foundation/testing/localBackend'
import { GroupApi } from '../api/GroupApi'
import { askGroups } from './askGroups'
import { GroupServices } from './GroupServices'

const backend = withLocalBackend()
const DESIGN = 'g212'
const CITIES = 'g301'
const PRIVATE = 'g303'
const UNKNOWN_YET = 'g305'

beforeEach(() => backend.signIn('linh.nguyen'))
afterEach(() => jest.restoreAllMocks())

const answering = (name: keyof typeof GroupApi, data: unknown) =>
  jest.spyOn(GroupApi, name).mockResolvedValue({ data, status: 200, statusText: 'Success' } as never)

test('joined groups have three sections; postable groups have roles and no empty sections', async () => {
  const joined = await GroupServices.getJoinedGroups()
  expect(joined.map(({ key, data }) => [key, data.length > 0])).toEqual([
    ['1', true],
    ['2', true],
    ['-1', true],
  ])
  const postable = (await GroupServices.getPostableGroupList()).flatMap(({ data }) => data)
  expect(postable.find(({ id }) => id === DESIGN)).toMatchObject({
    roleId: 'ADMIN',
    groupMail: 'design.corner@zuridor.example',
  })
  // Only administrators may post in a private group.
  expect(postable.some(({ id }) => id === PRIVATE)).toBe(false)

  const wall = { groupId: 'g1', categoryId: 4 }
  answering('getJoinedGroups', { groups: [wall, null] })
  answering('searchGroup', { groups: [{ group: wall }] })
  expect((await GroupServices.getJoinedGroups()).map(({ data }) => data.length)).toEqual([0, 0, 1])
  expect(await GroupServices.getPostableGroupList()).toMatchObject([
    { key: '-1', data: [{ id: 'g1', roleId: 'ANONYMOUS' }] },
  ])
})

test('a user with 250 groups can post in all of them, each listed once', async () => {
  const all = Array.from({ length: 250 }, (_, index) => ({ group: { groupId: `g${index}` } }))
  jest.spyOn(GroupApi, 'searchGroup').mockImplementation(async ({ offset, limit }) => {
    // A group that is new since the first request shifts the later pages.
    const start = Math.max(0, offset - 1)
    return { data: { groups: all.slice(start, start + limit), totalGroup: all.length } } as never
  })
  const [{ data }] = await GroupServices.getPostableGroupList()
  expect(data.map(({ id }) => id)).toEqual(all.map(({ group }) => group.groupId))
})

test('a response without groups is no failure if the server says that there are none', async () => {
  answering('getJoinedGroups', { groups: null })
  answering('searchGroup', { totalGroup: 0 })
  expect((await askGroups.getJoinedGroups()).flatMap(({ data }) => data)).toEqual([])
  expect(await askGroups.getPostableGroupList()).toEqual([])
  const found = await GroupServices.searchGroup({ keyword: 'tennis', offset: 0, limit: 20 })
  expect(found).toMatchObject({ data: [], total: 0 })
})

test('joining and leaving change the role, and only the response 1 means success', async () => {
  const roleIn = async (groupId: string) => (await GroupServices.getGroupDetail(groupId)).roleId
  expect(await roleIn(UNKNOWN_YET)).toBe('ANONYMOUS')
  expect(await GroupServices.joinGroup({ groupId: UNKNOWN_YET })).toBe(true)
  expect(await roleIn(UNKNOWN_YET)).toBe('MEMBER')
  expect(await GroupServices.leaveGroup({ groupId: UNKNOWN_YET })).toBe(true)
  expect(await roleIn(UNKNOWN_YET)).toBe('ANONYMOUS')
  await expect(GroupServices.inviteUser({ groupId: UNKNOWN_YET, userId: 'u1002' })).rejects.toThrow()

  for (const data of [0, '1', 2]) {
    answering('joinGroup', data)
    expect(await GroupServices.joinGroup({ groupId: UNKNOWN_YET })).toBe(false)
  }
})

test('a missing group description falls back to the one in the priority language', async () => {
  const embed = '<oembed url="https://www.youtube.com/watch?v=x1"></oembed>'
  answering('getGroupDetail', {
    group: {
      groupId: 'g1',
      priorityLanguage: 'vi',
      multiLanguageData: { vi: { about: 'Chào' }, zhTw: { about: embed }, th: { about: '' } },
    },
    listAdmin: ['u1'],
    createdProfile: {},
  })
  const { multilangContent, ...group } = await GroupServices.getGroupDetail('g1')
  expect(group).toMatchObject({ id: 'g1', roleId: 'ANONYMOUS', userEnablePost: false, listAdminId: ['u1'] })
  expect(multilangContent).toMatchObject({ en: { about: 'Chào' }, th: { about: 'Chào' } })
  expect(multilangContent.zh_tw.about).toContain('<iframe')

  answering('getGroupDetail', { group: {}, createdProfile: {} })
  await expect(GroupServices.getGroupDetail('g1')).rejects.toThrow('Group detail not found')
})

test('hashtags load in pages of 100, malformed ones are skipped, and a group may have none', async () => {
  const first = await GroupServices.getHastagList({ groupId: CITIES, pageIndex: 1 })
  const second = await GroupServices.getHastagList({ groupId: CITIES, pageIndex: 2 })
  expect(first.data).toHaveLength(100)
  expect(first.data.length + second.data.length).toBe(first.total)

  answering('getHashtagList', { hashtagItems: { a: { hashtag: '' }, b: { hashtag: '#b' }, c: null } })
  expect(await GroupServices.getHastagList({ groupId: CITIES, pageIndex: 1 })).toEqual({
    data: [{ hashtag: '#b', numberOfPosts: 0, numberOfReactions: 0 }],
    total: 0,
  })
  answering('getHashtagList', {})
  expect(await askGroups.getHastagList({ groupId: DESIGN, pageIndex: 1 })).toEqual({ data: [], total: 0 })
})

test('upcoming events start with the next one, past events with the latest one', async () => {
  const starts = (events: { startEvent?: string }[]) =>
    events.map(({ startEvent }) => Date.parse(startEvent!))
  const coming = starts(await GroupServices.getUpComingEvent(DESIGN))
  const past = starts(await GroupServices.getPastEvent(DESIGN))
  expect(coming.length * past.length).toBeGreaterThan(0)
  expect(coming).toEqual([...coming].sort((a, b) => a - b))
  expect(past).toEqual([...past].sort((a, b) => b - a))
})

test('a group without posts gives an empty list, an empty response throws', async () => {
  answering('getFeedsInGroup', { feedIds: [], canPost: true })
  expect((await askGroups.getFeedsInGroup({ offset: 0, groupId: DESIGN }, 'en')).listFeed).toEqual([])
  answering('getFeedsInGroup', {})
  await expect(askGroups.getFeedsInGroup({ offset: 0, groupId: DESIGN }, 'en')).rejects.toThrow()
})

test.each([500, 'record', 'error200'] as const)(
  'after a failed request (%s) lists are empty and the group detail throws',
  async (kind) => {
    await backend.fail({ path: '/', kind })
    const feed = { offset: 0, groupId: DESIGN }
    expect(await GroupServices.getJoinedGroups()).toEqual([])
    expect(await GroupServices.getPostableGroupList()).toEqual([])
    expect(await GroupServices.getPastEvent(DESIGN)).toEqual([])
    expect(await GroupServices.searchGroup({ keyword: '', offset: 0, limit: 20 })).toBeUndefined()
    expect(await GroupServices.getHastagList({ groupId: CITIES, pageIndex: 1 })).toEqual({
      data: [],
      total: 0,
    })
    expect(await GroupServices.getFeedsInGroup(feed, 'en')).toEqual({ listFeed: [], canPost: false })
    expect(await GroupServices.getFeedsInUserWall(feed, 'en')).toMatchObject({
      listFeed: [],
      isConnectedOwnWall: false,
    })
    await expect(GroupServices.getGroupDetail(DESIGN)).rejects.toThrow()
  },
)
