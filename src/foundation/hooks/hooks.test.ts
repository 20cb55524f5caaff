import { createAwayTimer } from './createAwayTimer'
import { customInset } from './customInset'

test.each([
  ['ios', 0, 0, { top: 24, bottom: 10, keyboardExcludeInset: 0 }],
  ['ios', 47, 34, { top: 47, bottom: 30, keyboardExcludeInset: 14 }],
  ['android', 24, 0, { top: 34, bottom: 10, keyboardExcludeInset: 0 }],
  ['android', 0, 48, { top: 10, bottom: 48, keyboardExcludeInset: 32 }],
] as const)(
  'customInset on %s with a top inset of %i and a bottom inset of %i',
  (platform, top, bottom, expected) => {
    const safeAreaInsets = { top, bottom, left: 0, right: 0 }
    expect(customInset(platform, safeAreaInsets)).toEqual({ ...expected, safeAreaInsets })
  },
)

test('createAwayTimer counts from the first inactive or background state', () => {
  let time = 100
  const timeAway = createAwayTimer(() => time)
  const after = (milliseconds: number, state: 'active' | 'inactive' | 'background') => {
    time += milliseconds
    return timeAway(state)
  }
  expect(after(5, 'active')).toBeUndefined()
  expect(after(5, 'inactive')).toBeUndefined()
  expect(after(10, 'background')).toBeUndefined()
  expect(after(30, 'active')).toBe(40)
  expect(after(5, 'active')).toBeUndefined()
})
