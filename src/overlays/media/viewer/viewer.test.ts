import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'
import { formatPlayTime, seekBar } from './seekBar'
import * as motion from './viewerMotion'
import { createViewerState } from './viewerState'

test.each([
  ['far and slow', 0.3 * deviceHeight, 5, true],
  ['short and slow', 0.29 * deviceHeight, 5, false],
  ['short and quick', 70, 0.1, true],
  ['upwards, however quick', -400, 0.1, false],
])('whether releasing a pulled page closes the viewer: %s (%#)', (_, distance, seconds, expected) => {
  expect(motion.closesOnRelease(distance, seconds)).toBe(expected)
})

test.each([
  ['sideways', [20, 10], 100, false, 'page'],
  ['down', [10, 20], 100, false, 'pull'],
  ['down from the lowest part', [10, 20], 0.71 * deviceHeight, false, 'none'],
  ['anywhere on a zoomed picture', [10, 20], 100, true, 'move'],
] as const)('what a drag on a page does: %s', (_, [dx, dy], startY, isZoomed, expected) => {
  expect(motion.dragOf(dx, dy, startY, isZoomed)).toBe(expected)
})

test('a pulled page has a scale from 0.6 to 1 and stays inside the window', () => {
  for (const [dx, dy] of [
    [500, 900],
    [-500, 100],
    [30, -200],
  ]) {
    const { scale, x, y } = motion.pulledPose(dx, dy)
    expect(scale).toBeGreaterThanOrEqual(0.6)
    expect(scale).toBeLessThanOrEqual(1)
    expect(Math.abs(x * scale) + (deviceWidth * scale) / 2).toBeLessThanOrEqual(deviceWidth / 2 + 0.01)
    expect(Math.abs(y * scale) + (deviceHeight * scale) / 2).toBeLessThanOrEqual(deviceHeight / 2 + 0.01)
  }
})

test.each([
  ['a flick to the next', 1, -60, -900, 2],
  ['a flick back', 1, 60, 900, 0],
  ['a slow short one', 1, 60, 20, 1],
  ['a slow long one', 1, 0.6 * deviceWidth, 20, 0],
  ['turned round at the end', 1, 0.4 * deviceWidth, -900, 1],
  ['beyond the last page', 3, -60, -900, 3],
])('the page on which a swipe ends: %s', (_, from, dx, velocity, expected) => {
  const start = from * deviceWidth
  expect(motion.pageAfter(start, motion.limitOffset(start - dx, 4), velocity, 4)).toBe(expected)
})

test('a pinch keeps the point under the fingers', () => {
  const [from, to] = [
    { x: 40, y: -30 },
    { x: 60, y: 10 },
  ]
  const start = { scale: 1.5, x: 5, y: 8 }
  const pose = motion.zoomedPose(start, 2, from, to)
  // The new position of the picture point that was at `from`.
  const drawn = (from.x / start.scale - start.x + pose.x) * pose.scale
  expect(drawn).toBeCloseTo(to.x)
})

test('the current index is -1 as soon as the viewer starts to close', () => {
  const state = createViewerState(1)
  state.show(2)
  expect(state.currentIndex).toBe(2)
  state.close()
  expect([state.currentIndex, state.page]).toEqual([-1, 2])
})

test('the ends of the seek bar are the start and the end of the video', () => {
  const [width, duration] = [216, 60]
  expect(seekBar.secondsAt(seekBar.limit(-50, width), width, duration)).toBe(0)
  expect(seekBar.secondsAt(seekBar.limit(900, width), width, duration)).toBe(60)
  expect(seekBar.secondsAt(0, 0, duration)).toBe(0)
})

test.each([
  [59.6, '1:00'],
  [65, '1:05'],
  [4503, '75:03'],
  [Number.NaN, '0:00'],
])('%d seconds are shown as %s', (seconds, expected) => {
  expect(formatPlayTime(seconds)).toBe(expected)
})
