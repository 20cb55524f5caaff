import { fill, MIDDLE, move, partInFrame } from './cropPlace'

const frame = { width: 300, height: 300 }
const picture = fill({ width: 1200, height: 800 }, frame)

test.each([
  ['its middle at first', [], { x: 1 / 6, y: 0, width: 2 / 3, height: 1 }],
  ['no more than up to its edge', [{ x: 999, y: 50, zoom: 1 }], { x: 0, y: 0, width: 2 / 3, height: 1 }],
  [
    'the same middle when enlarged',
    [
      { x: -75, y: 0, zoom: 1 },
      { x: 0, y: 0, zoom: 2 },
    ],
    { x: 1 / 2, y: 1 / 4, width: 1 / 3, height: 1 / 2 },
  ],
  [
    'all of it again when made smaller at its edge',
    [
      { x: 0, y: 0, zoom: 9 },
      { x: 0, y: -9999, zoom: 1 },
      { x: 0, y: 0, zoom: 0.01 },
    ],
    { x: 1 / 6, y: 0, width: 2 / 3, height: 1 },
  ],
])('the part of a picture inside the crop frame: %s', (_, moves, part) => {
  const place = moves.reduce((held, by) => move(held, by, picture, frame), MIDDLE)
  const seen = partInFrame(place, picture, frame)
  for (const side of ['x', 'y', 'width', 'height'] as const) expect(seen[side]).toBeCloseTo(part[side])
})

test('the part never starts outside the picture, not even by a rounding error', () => {
  const place = move({ ...MIDDLE, zoom: 1.25 }, { x: 999, y: 999, zoom: 1 }, picture, frame)
  const { x, y } = partInFrame(place, picture, frame)
  expect(Math.min(x, y)).toBeGreaterThanOrEqual(0)
})
