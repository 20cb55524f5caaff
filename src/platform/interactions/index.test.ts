import { beginInteraction, runAfterInteractions } from './index'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('waits for running transitions, keeps the order, and never waits for one without end', () => {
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
