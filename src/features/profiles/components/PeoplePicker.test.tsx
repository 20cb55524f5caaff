import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { queryClient } from '@/foundation/query/queryClient'
import type { SearchSource } from '@/foundation/query/useTextSearch'
import { withOutsiders } from '../services/outsiders'
import { PeoplePicker } from './PeoplePicker'

jest.mock('@/platform/build-constants', () => ({ buildConstants: { COMPANY_MAIL_DOMAIN: 'company.vn' } }))
jest.mock('@legendapp/list/react-native', () => {
  const { FlatList } = jest.requireActual('react-native')
  const LegendList = ({ renderItem, ...rest }: any) => (
    <FlatList {...rest} renderItem={(row: object) => renderItem({ ...row, data: rest.data })} />
  )
  return { LegendList }
})

type Someone = { userId: string; domain: string; displayName: string }
const someone = (domain: string): Someone => ({ userId: domain, domain, displayName: domain })

function Picker(props: { source: SearchSource<Someone>; isMultiselect: boolean }) {
  const [chosen, setChosen] = useState<Someone[]>([])
  return <PeoplePicker {...props} chosen={chosen} onChange={setChosen} without={['me']} pauseMs={200} />
}

/** Each search stays pending until the test answers it through `asked`. */
function open({ isMultiselect = false } = {}) {
  const asked: Record<string, { answer: (people: Someone[]) => void; fail: () => void }> = {}
  const source: SearchSource<Someone> = withOutsiders({
    queryKey: (text) => ['test', text],
    find: (text, page) =>
      new Promise((answer, reject) => {
        asked[`${text} ${page}`] = { answer, fail: () => reject(new Error('refused')) }
      }),
    hasMore: (last) => last.length === 2,
  })
  render(
    <QueryClientProvider client={queryClient}>
      <Picker source={source} isMultiselect={isMultiselect} />
    </QueryClientProvider>,
  )
  const pause = (ms = 300) => act(() => jest.advanceTimersByTimeAsync(ms))
  const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search colleagues'), text)
  const answer = async (search: string, ...domains: string[]) => {
    asked[search].answer(domains.map(someone))
    await pause()
  }
  return { asked, pause, type, answer }
}

beforeEach(() => {
  jest.useFakeTimers()
  notifyManager.setScheduler((work) => work())
})
afterEach(() => {
  queryClient.clear()
  jest.useRealTimers()
})

test('shows results of the latest search only, and keeps selected people visible', async () => {
  const { asked, pause, type, answer } = open()
  await answer(' 0')
  type('m')
  await pause(100)
  type('ma')
  await pause()
  type('mai')
  await pause()
  expect(Object.keys(asked)).toEqual([' 0', 'ma 0', 'mai 0'])
  await answer('mai 0', 'mai.tran')
  await answer('ma 0', 'marcus.lee')
  expect(screen.queryByText('marcus.lee')).toBeNull()

  fireEvent.press(screen.getByText('mai.tran'))
  type('anh')
  await pause()
  await answer('anh 0', 'anh.vu', 'me')
  expect(screen.queryByText('me')).toBeNull()
  expect(screen.getByLabelText('Remove mai.tran')).toBeVisible()
  fireEvent.press(screen.getByText('anh.vu'))
  expect(screen.queryByLabelText('Remove mai.tran')).toBeNull()
  fireEvent.press(screen.getByLabelText('Remove anh.vu'))
  expect(screen.getByRole('radio')).not.toBeChecked()
})

test('a failed search offers a retry, and an e-mail address outside the company can be selected', async () => {
  const { asked, pause, type, answer } = open({ isMultiselect: true })
  asked[' 0'].fail()
  await pause()
  expect(screen.queryByText('No results were found')).toBeNull()
  fireEvent.press(screen.getByText('Try again'))
  await pause()
  await answer(' 0')
  expect(screen.getByText('No results were found')).toBeVisible()

  type('mailto:best.friend.1@my-home9.org')
  await pause()
  fireEvent.press(screen.getByText('best.friend.1@my-home9.org'))
  type('anna@company.vn')
  await pause()
  await answer('anna@company.vn 0', 'anna')
  fireEvent.press(screen.getByText('anna'))
  const chips = () => screen.getAllByLabelText(/^Remove/)
  expect(chips()).toHaveLength(2)

  // The second tap of a double tap meets the next person.
  fireEvent.press(chips()[0])
  fireEvent.press(chips()[0])
  expect(chips()).toHaveLength(1)
})
