import { createViewTracker } from './createViewTracker'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a post counts after three seconds in view, and again only after it was gone and another counted', () => {
  const seen: string[] = []
  const tracker = createViewTracker((id) => seen.push(id))
  const look = (id: string, time = 3000) => {
    tracker.start(id)
    jest.advanceTimersByTime(time)
    tracker.stop(id)
  }
  look('a', 2999)
  look('a', 2999)
  expect(seen).toEqual([])
  look('a')
  look('a') // scrolled a little and came back
  tracker.leave('a')
  look('a') // nothing else was read in between
  look('b')
  look('a')
  expect(seen).toEqual(['a', 'b', 'a'])

  tracker.start('c')
  tracker.stopAll()
  jest.runAllTimers()
  expect(seen).toHaveLength(3)
})
