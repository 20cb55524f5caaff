import { act, renderHook } from '@testing-library/react-native'
import { useThrottledContent } from './useThrottledContent'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a streamed text is updated once a second, even if the clock is set back', () => {
  const { result, rerender } = renderHook(
    ({ content }: { content: string }) => useThrottledContent(content, false),
    { initialProps: { content: 'a' } },
  )
  const stream = (content: string, ms: number) => {
    rerender({ content })
    act(() => jest.advanceTimersByTime(ms))
    return result.current
  }
  expect(stream('ab', 1)).toBe('ab')
  expect(stream('abc', 900)).toBe('ab')
  jest.setSystemTime(Date.now() - 3_600_000)
  expect(stream('abcd', 100)).toBe('abcd')
})
