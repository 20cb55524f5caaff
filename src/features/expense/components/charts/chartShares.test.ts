import { computeChartPercents } from './chartShares'
import { spreadAngles } from './pieGeometry'

test.each([
  [
    [1, 1, 1],
    [33, 33, 34],
    [0, 33, 66],
  ],
  [
    [5, 5, 1],
    [45, 45, 10],
    [0, 45, 90],
  ],
  [
    [1, 7],
    [13, 87],
    [0, 13],
  ],
  [
    [99, 101, 0],
    [50, 51, 0],
    [0, 50, 101],
  ],
  [
    [0, 0],
    [0, 0],
    [0, 0],
  ],
  [[], [], []],
])('the shares of %j', (costs, percents, starts) => {
  const shares = computeChartPercents(
    costs.map((cost) => ({ cost })),
    'cost',
  )
  expect(shares.map(({ percent }) => percent)).toEqual(percents)
  expect(shares.map(({ start }) => start)).toEqual(starts)
})

test.each([
  [[], []],
  [[180], [180]],
  [
    [90, 270],
    [90, 270],
  ],
  [
    [160, 325, 335, 345, 355],
    [160, 325, 345, 365, 385],
  ],
  [
    [5, 340, 350],
    [5, 325, 345],
  ],
])('shares at %j stand 20 degrees apart', (angles, spread) => {
  expect(spreadAngles(angles, 20)).toEqual(spread)
})
