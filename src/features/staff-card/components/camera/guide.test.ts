import { cornerOpacity, cornerPath, POSITIONS } from './cornerMarks'
import { isInGuide } from './isInGuide'

// On a window of 375 points the guide with its margin is a square of 275 at (50, 112.5).
test.each([
  ['fills it', [50, 112.5, 275, 275], true],
  ['is a point wider', [50, 112.5, 276, 275], false],
  ['is a point higher', [50, 112.5, 275, 276], false],
  ['leans out to the left', [49, 200, 100, 100], false],
  ['leans out to the right', [226, 200, 100, 100], false],
  ['leans out below', [100, 288, 100, 100], false],
  ['has no size', [100, 200, 0, 100], false],
])('tells whether the guide contains a face that %s', (_, [x, y, width, height], isInside) => {
  expect(isInGuide({ x, y, width, height } as never)).toBe(isInside)
})

test('the corner marks change from brackets into quarters of one circle', () => {
  const numbers = (progress: number) =>
    POSITIONS.map((position) =>
      cornerPath(position, progress, 225)
        .match(/-?[\d.]+/g)
        ?.map((each) => Math.round(Number(each) * 10) / 10),
    )
  expect(numbers(0)).toEqual([
    [0, 40, 0, 0, 0, 0, 40, 0],
    [185, 0, 225, 0, 225, 0, 225, 40],
    [0, 185, 0, 225, 0, 225, 40, 225],
    [225, 185, 225, 225, 225, 225, 185, 225],
  ])
  expect(numbers(1)).toEqual([
    [-46.6, 112.5, -46.6, 33, 33, -46.6, 112.5, -46.6],
    [112.5, -46.6, 192, -46.6, 271.6, 33, 271.6, 112.5],
    [-46.6, 112.5, -46.6, 192, 33, 271.6, 112.5, 271.6],
    [271.6, 112.5, 271.6, 192, 192, 271.6, 112.5, 271.6],
  ])
  // One end moves ahead of the others. With linear interpolation it would be at 148.75.
  expect(numbers(0.5)[2]?.[1]).toBe(130.6)
  expect([0, 0.3, 0.6, 0.9, 1].map(cornerOpacity).map((each) => Number(each.toFixed(3)))).toEqual([
    1, 1, 0.75, 0.5, 0,
  ])
})
