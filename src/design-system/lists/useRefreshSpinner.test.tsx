import { act, renderHook } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { useRefreshSpinner } from './useRefreshSpinner'

beforeEach(() => {
  jest.useFakeTimers()
  jest.replaceProperty(Platform, 'OS', 'android')
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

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

test('the spinner shows for one second after each pull if refreshing is never set', () => {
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

test('the spinner follows refreshing if it is set within a second after the pull', () => {
  const list = start()
  list.pull()
  list.pass(500)
  list.say(true)
  list.pass(5000)
  expect(list.isShown()).toBe(true)
  list.say(false)
  expect(list.isShown()).toBe(false)
})

test('the spinner shows again if refreshing is set more than a second after the pull', () => {
  const list = start()
  list.pull()
  list.pass(1000)
  expect(list.isShown()).toBe(false)
  list.say(true)
  expect(list.isShown()).toBe(true)
})

test('the spinner shows without a pull while refreshing is true', () => {
  expect(start(true).isShown()).toBe(true)
})

test('on iPhones the spinner shows only after a pull, because it moves the rows', () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  const list = start(true)
  expect(list.isShown()).toBe(false)
  list.pull()
  list.pass(5000)
  expect(list.isShown()).toBe(true)
  list.say(false)
  expect(list.isShown()).toBe(false)
  list.say(true)
  expect(list.isShown()).toBe(false)
})
