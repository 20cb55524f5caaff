import { checkAllowRangeSafety, getDefaultRangePosition, nextFocus, placePanel } from './hitRanges'

test('the hit ranges of the emojis have no gaps', () => {
  expect(getDefaultRangePosition(0).map(({ minX, maxX }) => [minX, maxX])).toEqual([
    [16, 55],
    [55, 98],
    [98, 141],
    [141, 184],
    [184, 227],
    [227, 262],
  ])
})

test.each([
  { x: 15, next: null },
  { x: 55, next: 0 }, // the first emoji gets the position that two ranges share
  { x: 56, next: 1 },
  { x: 60, focused: 0, next: 0 }, // the range of a focused emoji is wider
  { x: 65, focused: 0, next: 1 },
  { x: 8, focused: 0, next: 0 },
  { x: 90, focused: 2, next: 2 }, // the previous emoji has moved aside
  { x: 88, focused: 2, next: 1 },
  { x: 262, next: 5 },
  { x: 263, next: null },
  { x: 70, y: -99, next: 1 },
  { x: 70, y: -100, focused: 1, next: null },
  { x: 70, y: 149, next: 1 },
  { x: 70, y: 150, focused: 1, next: null },
])(
  'a finger at $x, moved by $y, with $focused focused, focuses $next',
  ({ x, y = 0, focused = null, next }) => {
    expect(nextFocus(x, y, focused, 0)).toBe(next)
  },
)

test('the vertical range excludes both of its limits', () => {
  expect([-100, -99, 149, 150].map(checkAllowRangeSafety)).toEqual([false, true, true, false])
})

test.each([
  [40, 40],
  [4, 16],
  [300, 77],
])('a panel above a button at %i starts at %i', (buttonX, panelX) => {
  const place = placePanel({ x: buttonX, y: 500 }, { width: 282, height: 43 }, 375)
  expect(place).toEqual({ x: panelX, y: 449 })
})
