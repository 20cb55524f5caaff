import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { UserServices } from '@/features/profiles'
import { DelegateSearchView } from './DelegateSearchView'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('one search for what was typed last; the answer to an older text is dropped', async () => {
  const answers: ((people: any[]) => void)[] = []
  const search = jest
    .spyOn(UserServices, 'searchUserPaginated')
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  const choose = jest.fn()
  render(<DelegateSearchView onSelectDelegateUser={choose} onSubmitEditing={jest.fn()} />)
  const type = (text: string) => {
    const field = screen.getByPlaceholderText('Enter an account')
    fireEvent(field, 'change', { nativeEvent: { text } })
    fireEvent.changeText(field, text)
  }
  const pause = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  const person = (domain: string) => ({ domain, displayName: domain })

  type('m')
  await pause(100)
  type('ma')
  await pause(200)
  expect(search.mock.calls).toEqual([[{ keyword: 'ma', size: 5, page: 0 }]])
  type('mai')
  await act(async () => answers[0]([person('marcus.lee')]))
  expect(screen.queryByText('marcus.lee')).toBeNull()
  await pause(200)
  await act(async () => answers[1]([person('mai.tran')]))
  fireEvent.press(screen.getByRole('radio'))
  expect(choose).toHaveBeenCalledWith(person('mai.tran'))
})
