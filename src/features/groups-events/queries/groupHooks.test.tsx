import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { type FeedItem, feedQueryKeys } from '@/features/feed'
import { GoneError } from '@/foundation/http/isMissing'
import { queryClient } from '@/foundation/query/queryClient'
import { UtilServices } from '@/foundation/utils/UtilServices'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { EventDetail } from '../model/EventDetail'
import type { GroupRecord } from '../model/GroupRecord'
import { askGroups } from '../services/askGroups'
import { askEvents, EventServices } from '../services/EventServices'
import { GroupServices } from '../services/GroupServices'
import { eventQueryKeys, removePersonalEvent } from './eventQueryKeys'
import { groupQueryKeys, updateGroupMemberRole } from './groupQueryKeys'
import { useMutateEventAnswer } from './useMutateEventAnswer'
import { useMutateEventInvite } from './useMutateEventInvite'
import { useMutateInviteUser, useMutateJoinGroup, useMutateLeaveGroup } from './useMutateMembership'
import { useQueryEventContent } from './useQueryEventContent'
import { useQueryEventDetail } from './useQueryEventDetail'
import { useQueryGroupDetail } from './useQueryGroupDetail'
import { useQueryGroupFeeds } from './useQueryGroupFeeds'
import { useQueryUserWallFeeds } from './useQueryUserWallFeeds'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))
jest.mock('@/foundation/state/useStores', () => ({
  currentRootStore: () => ({ userStore: { profile: { userId: 'me', domain: 'me' } } }),
}))

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)
const render = <T,>(hook: () => T) => renderHook(hook, { wrapper })

const group = { id: 'g1', name: 'Design', roleId: 'ANONYMOUS', userEnablePost: true } as GroupRecord
const detail = groupQueryKeys.detail('g1')
const { joinedGroups } = groupQueryKeys
const posts = (count: number, first = 0) =>
  Array.from({ length: count }, (_, i) => ({ id: `f${first + i}` }) as FeedItem)

beforeAll(() => {
  notifyManager.setNotifyFunction((notify) => act(notify))
  queryClient.setDefaultOptions({ queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } })
})
afterEach(() => {
  queryClient.clear()
  jest.restoreAllMocks()
  jest.mocked(showSnackBar).mockClear()
})

test.each([
  ['joined', true, 'MEMBER', true],
  ['refused', false, 'ANONYMOUS', false],
  ['not reached', new Error('offline'), 'ANONYMOUS', false],
])(
  'a request to join a group updates the cached role only on success: %s',
  async (_, outcome, roleId, isStale) => {
    queryClient.setQueryData(detail.queryKey, group)
    const following = [joinedGroups.queryKey, feedQueryKeys.news.queryKey]
    for (const key of following) queryClient.setQueryData(key, [])
    jest.spyOn(GroupServices, 'joinGroup').mockImplementation(async () => {
      if (outcome instanceof Error) throw outcome
      return outcome
    })
    const join = render(() => useMutateJoinGroup()).result
    await act(() => join.current.mutateAsync('g1').catch(() => undefined))
    expect(queryClient.getQueryData(detail.queryKey)).toEqual({ ...group, roleId })
    // The group is always fetched again, because only the server knows the number of members.
    for (const key of following) expect(queryClient.getQueryState(key)?.isInvalidated).toBe(isStale)
    expect(queryClient.getQueryState(detail.queryKey)?.isInvalidated).toBe(true)
    expect(showSnackBar).toHaveBeenCalledTimes(1)
  },
)

test.each([
  ['taken in', 'MEMBER', [], true],
  ['put out', 'ANONYMOUS', [group], true],
  ['left alone', 'MEMBER', [group], false],
] as const)(
  'loading a group refetches the list of groups only if the membership has changed: %s',
  async (_, roleId, data, isOld) => {
    queryClient.setQueryData(joinedGroups.queryKey, [{ key: '1', data }])
    jest.spyOn(GroupServices, 'getGroupDetail').mockResolvedValue({ ...group, roleId })
    const { result } = render(() => useQueryGroupDetail('g1'))
    await waitFor(() => expect(result.current.data?.roleId).toBe(roleId))
    expect(queryClient.getQueryState(joinedGroups.queryKey)?.isInvalidated).toBe(isOld)
  },
)

test('leaving a group shows no message, keeps userEnablePost and creates no cache entry', async () => {
  jest.spyOn(GroupServices, 'leaveGroup').mockResolvedValue(true)
  queryClient.setQueryData(detail.queryKey, { ...group, roleId: 'EXPERT' })
  const leave = render(() => useMutateLeaveGroup()).result
  await act(() => leave.current.mutateAsync('g1'))
  await act(() => leave.current.mutateAsync('g2'))
  expect(queryClient.getQueryData(detail.queryKey)).toEqual(group)
  expect(queryClient.getQueryData(groupQueryKeys.detail('g2').queryKey)).toBeUndefined()
  expect(showSnackBar).not.toHaveBeenCalled()
})

test('an invitation marks the person only in the search results it was sent from', async () => {
  const key = detail._ctx.externalUser('an').queryKey
  const an = { userId: 'u1' }
  queryClient.setQueryData(key, { pages: [[an], [an, { userId: 'u2' }]], pageParams: [0, 20] })
  const invite = jest.spyOn(GroupServices, 'inviteUser').mockResolvedValue(false)
  const { result, rerender } = renderHook(
    ({ keyword }: { keyword: string }) => useMutateInviteUser(keyword),
    { wrapper, initialProps: { keyword: 'an' } },
  )
  const before = queryClient.getQueryData(key)
  await act(() => result.current.mutateAsync({ groupId: 'g1', userId: 'u1', displayName: 'An' }))
  updateGroupMemberRole('g1', 'an', 'u9')
  expect(queryClient.getQueryData(key)).toBe(before)
  let answer = (_isDone: boolean) => {}
  invite.mockReturnValue(new Promise((resolve) => (answer = resolve)))
  await act(async () => result.current.mutate({ groupId: 'g1', userId: 'u1', displayName: 'An' }))
  rerender({ keyword: 'bo' })
  await act(async () => answer(true))
  expect(queryClient.getQueryData(key)).toMatchObject({
    pages: [[{ roleId: 'MEMBER' }], [an, { userId: 'u2' }]],
  })
})

test('opening a cached group fetches detail and posts once and invalidates its other lists', async () => {
  const getDetail = jest.spyOn(GroupServices, 'getGroupDetail').mockResolvedValue(group)
  const getFeeds = jest.spyOn(askGroups, 'getFeedsInGroup').mockResolvedValue({ listFeed: [], canPost: true })
  const updatedAt = Date.now() - 120_000
  const events = detail._ctx.events('en', 'past').queryKey
  queryClient.setQueryData(detail.queryKey, group, { updatedAt })
  queryClient.setQueryData(events, [], { updatedAt })
  queryClient.setQueryData(detail._ctx.feeds.queryKey, { pages: [posts(1)], pageParams: [0] }, { updatedAt })

  const { result } = render(() => useQueryGroupFeeds('g1', useQueryGroupDetail('g1').data, 'en'))
  expect(result.current.data).toEqual([posts(1)])
  await waitFor(() => expect(queryClient.getQueryState(events)?.isInvalidated).toBe(true))
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  expect([getDetail.mock.calls.length, getFeeds.mock.calls.length]).toEqual([1, 1])
})

test('a short or failed page does not end the list of group posts', async () => {
  const getFeeds = jest.spyOn(askGroups, 'getFeedsInGroup').mockRejectedValue(new Error('lost'))
  const { result, rerender } = renderHook(
    ({ language }: { language: string }) => useQueryGroupFeeds('g1', group, language),
    { wrapper, initialProps: { language: 'en' } },
  )
  await waitFor(() => expect(result.current.isError).toBe(true))

  getFeeds.mockResolvedValue({ listFeed: posts(4), canPost: true })
  await act(() => result.current.refetch())
  await waitFor(() => expect(result.current.hasNextPage).toBe(true))
  getFeeds.mockRejectedValue(new Error('lost'))
  await act(() => result.current.fetchNextPage())
  expect(getFeeds).toHaveBeenLastCalledWith({ offset: 10, groupId: 'g1', limit: 10 }, 'en')
  const failed = { hasNextPage: true, isFetchNextPageError: true, data: [posts(4)] }
  await waitFor(() => expect(result.current).toMatchObject(failed))

  rerender({ language: 'vi' })
  await waitFor(() => expect(getFeeds).toHaveBeenLastCalledWith(expect.anything(), 'vi'))
})

test('event texts are those of the event or translated from its default language', async () => {
  const translate = jest
    .spyOn(UtilServices, 'translate')
    .mockImplementation(async (text, to) => text && `${text} (${to})`)
  const vi = { subject: '', bodyPreview: 'Chào', cover: 'c.jpg' }
  const event = { id: 'e1', content: { vi } } as unknown as EventDetail
  expect(render(() => useQueryEventContent('vi', 'vi', event)).result.current.data).toBe(vi)
  const { result } = render(() => useQueryEventContent('th', 'vi', event))
  expect(result.current.data).toEqual({ subject: '', cover: 'c.jpg' })
  await waitFor(() =>
    expect(result.current.data).toEqual({
      subject: 'N/A',
      label: '',
      bodyPreview: 'Chào (th)',
      cover: 'c.jpg',
    }),
  )
  expect(translate).toHaveBeenCalledTimes(2)
})

test('an answer updates all cache entries of the event and no other event', async () => {
  jest.spyOn(EventServices, 'joinGroupEvent').mockResolvedValue(true)
  const event = { id: 'e1', attendees: [] as object[] } as EventDetail
  const keys = ['e1', 'ical-1', 'e2'].map((id) => eventQueryKeys.detail(id).queryKey)
  for (const key of keys) queryClient.setQueryData(key, key === keys[2] ? { ...event, id: 'e2' } : event)
  const { result } = render(() => useMutateEventAnswer('e1', 'g1'))
  await act(() => result.current.mutateAsync({ event, action: 'join' }))
  const answers = keys.map((key) => queryClient.getQueryData<EventDetail>(key)?.attendees[0]?.status)
  expect(answers).toEqual(['accepted', 'accepted', undefined])
})

const withGuests = (...domains: string[]) =>
  ({
    id: 'e1',
    hosts: [{ displayName: 'Host without an account' }],
    attendees: domains.map((domain) => ({ domain })),
  }) as unknown as EventDetail
const invitationTo = (...listDomains: string[]) => ({ comment: '', listDomains, listExternalEmails: [] })

/** Opens an event to which "an" is invited, and loses the response of every further invitation. */
async function openInvitation() {
  const ask = jest.spyOn(askEvents, 'getPersonalEventDetail').mockResolvedValueOnce(withGuests('an'))
  const send = jest.spyOn(EventServices, 'sendPersonalEventInvite').mockRejectedValue(new Error('No answer'))
  const onInvited = jest.fn()
  const { result } = render(
    () => [useQueryEventDetail('e1'), useMutateEventInvite('e1', 'PERSONAL', onInvited)] as const,
  )
  await waitFor(() => expect(result.current[0].data).toBeDefined())
  const invite = (...domains: string[]) =>
    act(() => result.current[1].mutateAsync(invitationTo(...domains)).catch(() => undefined))
  return { ask, send, onInvited, invite }
}

test.each([
  ['a new guest', 'lan', 'orvex.events.inviteSuccess'],
  ['somebody who was invited before', 'an', 'general.somethingWentWrong'],
])(
  'an invitation without a response counts as sent only if the guest is new: %s',
  async (_, guest, txMessage) => {
    const { ask, send, invite } = await openInvitation()
    ask.mockResolvedValue(withGuests('an', 'lan'))
    await invite(guest)
    expect(showSnackBar).toHaveBeenCalledWith({ txMessage })
    expect(send).toHaveBeenCalledTimes(1)
  },
)

test('after a lost response, an invitation to more people names those who are already invited', async () => {
  const { ask, send, onInvited, invite } = await openInvitation()
  ask.mockRejectedValueOnce(new Error('Offline')).mockResolvedValue(withGuests('an', 'lan'))
  await invite('lan')
  expect(onInvited).not.toHaveBeenCalled()
  await invite('lan', 'mai')
  expect(onInvited.mock.calls).toEqual([[invitationTo('lan')]])
  expect(send).toHaveBeenCalledTimes(1)
})

test('removePersonalEvent finds the cached day of an event, whatever the time of day', () => {
  const key = eventQueryKeys.personalEventByDate('2026-03-05T08:00:00').queryKey
  queryClient.setQueryData(key, { pages: [[{ id: 'a' }, { id: 'b' }]], pageParams: [0] })
  removePersonalEvent('a', '2026-03-05T23:59:00')
  removePersonalEvent('b', '2026-03-06')
  expect(queryClient.getQueryData(key)).toEqual({ pages: [[{ id: 'b' }]], pageParams: [0] })
})

test('a wall page with a malformed post is followed by a next page', async () => {
  const page = { listFeed: posts(9), canPost: true, isConnectedOwnWall: true, received: 10 }
  jest.spyOn(askGroups, 'getFeedsInUserWall').mockResolvedValue(page)
  const { result } = render(() => useQueryUserWallFeeds('g1', 'en'))
  await waitFor(() => expect(result.current.hasNextPage).toBe(true))
})

test('a failed refresh keeps the event; a deleted event is pending while it is fetched again', async () => {
  const event = { id: 'e1' } as EventDetail
  queryClient.setQueryData(eventQueryKeys.detail('e1').queryKey, event)
  const load = jest.spyOn(askEvents, 'getPersonalEventDetail').mockRejectedValueOnce(new Error('lost'))
  const first = render(() => useQueryEventDetail('e1'))
  await waitFor(() => expect(first.result.current.isFetching).toBe(false))
  expect(first.result.current).toMatchObject({ isGone: false, data: event })
  load.mockRejectedValueOnce(new GoneError())
  void first.result.current.refetch()
  await waitFor(() => expect(first.result.current).toMatchObject({ isGone: true, data: undefined }))
  first.unmount()

  load.mockResolvedValueOnce(event)
  const { result } = render(() => useQueryEventDetail('e1'))
  expect(result.current).toMatchObject({ isGone: false, isPending: true })
  await waitFor(() => expect(result.current).toMatchObject({ isPending: false, data: event }))
})
