/*
 * Tests the filter state and the search query together, through the real `queryClient` that both
 * share. Services are mocked, so each test decides which hits and filter options arrive, and when.
 * Hooks are rendered in a provider with that same client, because the filter functions write to
 * its cache directly and the hooks must see the change.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { changePost } from '@/features/feed'
import { WorkServices } from '@/features/work'
import { ALL_TAG } from '@/foundation/constants/AppConstants'
import { queryClient } from '@/foundation/query/queryClient'
import type { Hit, SearchPage } from '../model/hits'
import { SearchServices } from '../services/SearchServices'
import {
  cleanGlobalSearchFilter,
  updateDataFilter,
  updateGlobalFilterLayer,
  useGlobalSearchFilter,
} from './searchFilters'
import { useGlobalSearch } from './useGlobalSearch'

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
)
// Cache notifications cause renders outside the tests' own calls, so each is wrapped in `act`.
beforeAll(() => notifyManager.setNotifyFunction((notify) => act(notify)))
// The client outlives a single test, and cached results would otherwise answer the next test's
// queries.
beforeEach(() => queryClient.clear())
afterAll(() => queryClient.clear())

const options = (...ids: string[]) => ids.map((id) => ({ id, displayName: id }))
/**
 * Without a third name the layer has no options, so the hook leaves it out of its entries.
 */
const lists = (first: string, second: string, third = '') => ({
  first: options(first),
  second: options(second),
  third: third ? options(third) : [],
})

test('a selected filter keeps its options, clears the layers below and survives a remount', async () => {
  const { result, unmount } = renderHook(() => useGlobalSearchFilter('HR'), { wrapper })
  const chosen = () => result.current.data.map(({ optionSelected }) => optionSelected.map(({ id }) => id))
  const offered = () => result.current.data.map(({ list }) => list.map(({ id }) => id))
  expect(result.current.data).toEqual([])

  await act(async () => updateDataFilter('HR', lists('IT', 'Huế')))
  await act(async () => updateGlobalFilterLayer('HR', options('IT'), 'first'))
  // "IT" is selected in the first layer, so that layer keeps its list and does not take "Sales".
  // The second has no selection in or below it and takes "Hanoi".
  await act(async () => updateDataFilter('HR', lists('Sales', 'Hanoi')))
  await waitFor(() =>
    expect(offered()).toEqual([
      [-1, 'IT'],
      [-1, 'Hanoi'],
    ]),
  )
  // A selection in the second layer leaves the first untouched, since only layers below are
  // cleared.
  await act(async () => updateGlobalFilterLayer('HR', options('Hanoi'), 'second'))
  await waitFor(() => expect(chosen()).toEqual([['IT'], ['Hanoi']]))

  unmount()
  // Two minutes pass for the cache. If the state could become stale, the remount would run
  // `queryFn` again and lose the selection.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000)
  const again = renderHook(() => useGlobalSearchFilter('HR'), { wrapper })
  await act(async () => undefined)
  expect(again.result.current.data[0]?.optionSelected).toEqual(options('IT'))
  now.mockRestore()

  const kept = () => again.result.current.data.map(({ optionSelected }) => optionSelected)
  // The option for all is stored as an empty selection, which the hook shows as `ALL_TAG` again.
  // The second layer is cleared along with it.
  await act(async () => updateGlobalFilterLayer('HR', [ALL_TAG], 'first'))
  await waitFor(() => expect(kept()).toEqual([[ALL_TAG], [ALL_TAG]]))
  // Selects again, so that the cleaning below has something to remove.
  await act(async () => updateGlobalFilterLayer('HR', options('IT'), 'first'))
  await waitFor(() => expect(kept()[0]).toEqual(options('IT')))
  await act(async () => cleanGlobalSearchFilter('HR'))
  await waitFor(() => expect(kept()[0]).toEqual([ALL_TAG]))
  again.unmount()
})

const pageOf = (data: Hit[], total: number): SearchPage => ({
  result: { data, total, currentPage: 0 },
  filter: lists('a', 'b'),
})

test('search results load further pages, are cached by group and show changes to a post', async () => {
  const post = (id: string) => ({ id, source: 'GROUPS', totalComment: 0 })
  const ask = jest
    .spyOn(SearchServices, 'search')
    .mockImplementation(async ({ param: { p, filter } }) =>
      pageOf(p < 2 ? [post(`${filter?.first}-${p}`)] : [], 9),
    )
  const search = { domain: 'an', textSearch: 'tips', lang: 'en', type: 'GROUPS' } as const
  const { result, rerender, unmount } = renderHook(
    ({ ca }: { ca: string }) => useGlobalSearch({ ...search, ca }),
    {
      wrapper,
      initialProps: { ca: 'g1' },
    },
  )
  const ids = () => result.current.rows.map(({ id }) => id)
  await waitFor(() => expect(ids()).toEqual(['g1-0']))
  // The pages are requested one after the other. The third is empty and ends the list, although
  // only two of the 9 announced hits have arrived.
  for (const _page of [1, 2]) await act(async () => void (await result.current.fetchNextPage()))
  await waitFor(() => expect(result.current.hasNextPage).toBe(false))
  expect(ids()).toEqual(['g1-0', 'g1-1'])
  await act(async () => changePost('g1-1', () => ({ totalComment: 5 })))
  await waitFor(() => expect(result.current.rows[1]).toMatchObject({ totalComment: 5 }))

  await rerender({ ca: 'g2' })
  await waitFor(() => expect(ids()).toEqual(['g2-0']))
  // Three pages for "g1" and one for "g2". The change to the post reached the rows without a
  // request.
  expect(ask).toHaveBeenCalledTimes(4)
  unmount()
})

test('several history rows of the same task are separate hits', async () => {
  // Both rows have id 1 and differ only in `uniqueId`, so removing duplicates by `id` would lose
  // one.
  const data = [7, 8].map((uniqueId) => ({ id: 1, uniqueId }))
  jest.spyOn(WorkServices, 'getTaskList').mockResolvedValue({ data, total: 2, currentPage: 0 } as never)
  const search = { domain: 'an', textSearch: 'leave', lang: 'en', type: 'myTask' } as const
  const { result, unmount } = renderHook(() => useGlobalSearch(search), { wrapper })
  await waitFor(() => expect(result.current.rows).toEqual(data))
  unmount()
})

test('filter options match the shown results, even if responses arrive out of order', async () => {
  // Holds the resolver of each request by its search text, so the test can answer them in any
  // order.
  const answers: Record<string, () => void> = {}
  jest.spyOn(SearchServices, 'search').mockImplementation(
    ({ param: { s } }) =>
      new Promise((resolve) => {
        // The options carry the search text as their id, which reveals the response they came
        // from.
        answers[s] = () => resolve({ ...pageOf([{ id: s }], 1), filter: lists(s, s) })
      }),
  )
  const { result, rerender, unmount } = renderHook(
    ({ textSearch }: { textSearch: string }) => {
      // The search fills the filter state that the next hook reads. Place 0 of the list is the
      // option for all, so the first real option is at 1.
      useGlobalSearch({ domain: 'an', lang: 'en', type: 'HR', textSearch })
      return useGlobalSearchFilter('HR').data[0]?.list[1]?.id
    },
    { wrapper, initialProps: { textSearch: 'older' } },
  )
  await waitFor(() => expect(answers.older).toBeDefined())
  await rerender({ textSearch: 'newer' })
  await waitFor(() => expect(answers.newer).toBeDefined())
  await act(async () => answers.newer())
  // The late response belongs to a text that is no longer searched for, so it must not replace the
  // options.
  await act(async () => answers.older())
  await waitFor(() => expect(result.current).toBe('newer'))
  // These results are cached, so there is no second request.
  await rerender({ textSearch: 'older' })
  // The options change back without a new response, so they have to follow the results on display
  // and not the arrival of data.
  await waitFor(() => expect(result.current).toBe('older'))
  unmount()
})
