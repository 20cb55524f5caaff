import { notifyManager, onlineManager, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { GoneError } from '@/foundation/http/isMissing'
import { queryClient } from './queryClient'
import { usePages } from './usePages'
import { useRecord } from './useRecord'

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)

beforeAll(() => {
  notifyManager.setNotifyFunction((notify) => act(notify))
  const { queries } = queryClient.getDefaultOptions()
  queryClient.setDefaultOptions({ queries: { ...queries, gcTime: Infinity } })
})
beforeEach(() => queryClient.clear())

test('usePages keeps its rows if the next page fails, and reloads only the first page on remount', async () => {
  const ask = jest.fn(async (page: number) => ({ data: [{ id: page }], total: 3 }))
  const open = () =>
    renderHook(
      () =>
        usePages({
          queryKey: ['list'],
          queryFn: ({ pageParam }) => ask(pageParam),
          refetchOnMount: 'always',
          retry: false,
        }),
      { wrapper },
    )
  const { result, unmount } = open()
  const ids = () => result.current.rows.map(({ id }) => id)
  await waitFor(() => expect(ids()).toEqual([0]))

  ask.mockRejectedValueOnce(new Error('lost'))
  await act(async () => void result.current.loadMore())
  await waitFor(() => expect(result.current.isFailed).toBe(true))
  expect(ids()).toEqual([0])
  await act(async () => void result.current.loadMore())
  await waitFor(() => expect(ids()).toEqual([0, 1]))
  expect(result.current.isFailed).toBe(false)

  unmount()
  ask.mockClear()
  const { result: again } = open()
  await waitFor(() => expect(again.current.isRefreshing).toBe(false))
  expect(ask.mock.calls).toEqual([[0]])
  expect(again.current).toMatchObject({ rows: [{ id: 0 }], hasNextPage: true })
})

test('useRecord keeps the record after a failed refresh, but not after a GoneError', async () => {
  const ask = jest.fn(async () => ({ name: 'whole' }))
  ask.mockRejectedValueOnce(new Error('lost'))
  const { result } = renderHook(
    () =>
      useRecord({ queryKey: ['one'], queryFn: ask, known: () => ({ name: 'from its list' }), retry: false }),
    { wrapper },
  )
  const seen = () => {
    const { record, isWaiting, isFailed, isGone } = result.current
    return [record?.name, isWaiting, isFailed, isGone]
  }
  expect(seen()).toEqual(['from its list', false, false, false])
  await waitFor(() => expect(seen()).toEqual(['from its list', false, true, false]))
  await act(async () => result.current.refresh())
  await waitFor(() => expect(seen()).toEqual(['whole', false, false, false]))
  ask.mockRejectedValueOnce(new GoneError())
  await act(async () => result.current.refresh())
  await waitFor(() => expect(seen()).toEqual([undefined, false, false, true]))
})

test('usePages reports a failure while offline and loads when the connection returns', async () => {
  onlineManager.setOnline(false)
  const queryFn = async () => [{ id: 1 }]
  const { result } = renderHook(() => usePages({ queryKey: ['offline'], queryFn }), { wrapper })
  expect(result.current).toMatchObject({ isWaiting: false, isFailed: true })
  await act(async () => onlineManager.setOnline(true))
  await waitFor(() => expect(result.current).toMatchObject({ rows: [{ id: 1 }], isFailed: false }))
})

test('a request that timed out is not repeated before the error is shown', async () => {
  const queryFn = jest.fn(async (): Promise<object[]> => {
    throw new Error('No list', { cause: Object.assign(new Error('timeout'), { code: 'ECONNABORTED' }) })
  })
  const { result } = renderHook(() => usePages({ queryKey: ['slow'], queryFn }), { wrapper })
  await waitFor(() => expect(result.current.isFailed).toBe(true))
  expect(queryFn).toHaveBeenCalledTimes(1)
})
