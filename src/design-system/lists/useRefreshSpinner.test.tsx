import { act, renderHook } from '@testing-library/react-native'
import { useRefreshSpinner } from './useRefreshSpinner'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const start = (refreshing?: boolean) => {
  const onRefresh = jest.fn()
  const { result, rerender } = renderHook(
    (props: { refreshing?: boolean }) => useRefreshSpinner(props.refreshing, onRefresh),
    { initialProps: { refreshing } },
  )
  return {
    onRefresh,
    isShown: () => result.current.isShown,
    pull: () => act(() => result.current.pull()),
    say: (value?: boolean) => rerender({ refreshing: value }),
    pass: (ms: number) => act(() => jest.advanceTimersByTime(ms)),
  }
}

test('a caller that never says it refreshes gets a spinner for one second after each pull', () => {
  const list = start()
  expect(list.isShown()).toBe(false)
  for (const pulls of [1, 2]) {
    list.pull()
    expect(list.onRefresh).toHaveBeenCalledTimes(pulls)
    list.pass(999)
    expect(list.isShown()).toBe(true)
    list.pass(1)
    expect(list.isShown()).toBe(false)
  }
})

test('a caller that says so in time decides how long the spinner stays', () => {
  const list = start()
  list.pull()
  list.pass(500)
  list.say(true)
  list.pass(5000)
  expect(list.isShown()).toBe(true)
  list.say(false)
  expect(list.isShown()).toBe(false)
})

test('a caller that says so late brings the spinner back', () => {
  const list = start()
  list.pull()
  list.pass(1000)
  expect(list.isShown()).toBe(false)
  list.say(true)
  expect(list.isShown()).toBe(true)
})

test('refreshing shows without a pull', () => {
  expect(start(true).isShown()).toBe(true)
})
