import { beginInteraction, runAfterInteractions } from './index'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('runAfterInteractions waits for running transitions, but not for an endless one', () => {
  const done: string[] = []
  const end = beginInteraction()
  runAfterInteractions(() => done.push('a'))
  runAfterInteractions(() => done.push('cancelled')).cancel()
  runAfterInteractions(() => done.push('b'))
  jest.advanceTimersByTime(100)
  expect(done).toEqual([])
  end()
  jest.advanceTimersByTime(50)
  expect(done).toEqual(['a', 'b'])

  beginInteraction()
  runAfterInteractions(() => done.push('c'))
  jest.runAllTimers()
  expect(done).toEqual(['a', 'b', 'c'])
})
