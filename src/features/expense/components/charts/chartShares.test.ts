import { computeChartPercents } from './chartShares'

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
