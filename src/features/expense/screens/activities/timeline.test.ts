import { timelineMarks } from './timeline'

const frames = [0, 84, 168].map((y) => ({ y, height: 60 }))

test('bars connect the dots and are highlighted only with three or more entries', () => {
  const short = (count: number, step?: 'verified' | 'approved') =>
    timelineMarks(frames.slice(0, count), step).map(({ y, length, dotY, activated, isBarActive }) => [
      y,
      length,
      dotY,
      activated,
      isBarActive,
    ])
  expect(short(0)).toEqual([])
  expect(short(1)).toEqual([[20, 84, 20, false, false]])
  expect(short(2, 'approved')).toEqual([
    [20, 84, 20, true, false],
    [84, 20, 104, true, false],
  ])
  expect(short(3, 'verified')).toEqual([
    [20, 84, 20, false, false],
    [104, 84, 104, true, true],
    [168, 20, 188, true, true],
  ])
})
