import { scoreAt } from './scoreAt'

const edges = [0, 64, 128, 192, 256]

test.each([
  ['left of the row', -40, 1],
  ['on the first edge', 0, 1],
  ['on the edge of the second star', 64, 1],
  ['just past it', 64.5, 2],
  ['in the gap after the third star', 180, 3],
  ['past the row', 900, 5],
])('scoreAt for a finger %s', (_, position, score) => expect(scoreAt(position, edges)).toBe(score))
