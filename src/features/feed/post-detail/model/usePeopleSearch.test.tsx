import { act, renderHook } from '@testing-library/react-native'
import type { FeedPerson } from '../../model/FeedItem'
import { FeedServices } from '../../services/FeedServices'
import { usePeopleSearch } from './usePeopleSearch'

jest.mock('@/platform/build-constants', () => ({ buildConstants: { COMPANY_MAIL_DOMAIN: 'company.vn' } }))

const people = (name: string, first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, i): FeedPerson => {
    const id = `${name}${first + i}`
    return { userId: id, domain: id, displayName: id }
  })

/** What is asked for waits for its answer. */
function open(query: string) {
  const answers: Record<string, (found: FeedPerson[]) => void> = {}
  jest
    .spyOn(FeedServices, 'searchShareableUser')
    .mockImplementation(
      ({ keyword, page }) =>
        new Promise((resolve) => Object.assign(answers, { [`${keyword} ${page}`]: resolve })),
    )
  const { result, rerender } = renderHook((text: string) => usePeopleSearch(text), { initialProps: query })
  const ids = () => result.current.people?.map(({ userId }) => userId)
  return { answers, result, search: rerender, ids }
}

test('a late answer, also of a further page, changes nothing for another text', async () => {
  const { answers, result, search, ids } = open('a')
  await act(async () => answers['a 0'](people('a', 1, 10)))
  act(() => void result.current.loadMore())
  search('b')
  search('c')
  await act(async () => answers['c 0'](people('c', 1, 10)))
  await act(async () => answers['b 0'](people('b', 1, 2)))
  await act(async () => answers['a 1'](people('a', 11, 12)))
  expect(ids()).toEqual(people('c', 1, 10).map(({ userId }) => userId))

  act(() => void result.current.loadMore())
  await act(async () => answers['c 1'](people('c', 10, 13)))
  expect(ids()).toHaveLength(13)
  act(() => void result.current.loadMore())
  expect(Object.keys(answers)).not.toContain('c 2')
})

test.each([
  ['mailto:friend@home.org', ['friend@home.org']],
  ['anna@company.vn', undefined],
])('%s: outside addresses stand for themselves', (typed, domains) => {
  const { result } = open(typed)
  expect(result.current.people?.map(({ domain }) => domain)).toEqual(domains)
})
