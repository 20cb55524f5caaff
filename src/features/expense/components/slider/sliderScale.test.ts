import { placeOf, valueAt } from './sliderScale'

const range = { min: 0, max: 1_000_000 }

test.each([
  [0.37, 350_000],
  [0.375, 400_000],
  [0, 0],
  [1, 1_000_000],
])('a thumb released at %d of the track selects the nearest step', (share, value) => {
  expect(valueAt(share * 300, range, 300, 50_000)).toBe(value)
})

test('a range with a single value selects only that value', () => {
  const single = { min: 0, max: 0 }
  expect([0, 300].map((place) => valueAt(place, single, 300, 50_000))).toEqual([0, 0])
  expect(placeOf(0, single, 300)).toBe(0)
  expect(placeOf(250_000, range, 300)).toBe(75)
})
