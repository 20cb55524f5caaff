import { revealStep } from './revealStep'

test.each<[string, number, number, number | null, number]>([
  ['a small backlog at the least speed', 0, 200, 30, 4],
  ['a large one faster', 0, 400, 30, 6],
  ['the first frame counts as a usual one', 0, 4000, null, 32],
  ['a stalled frame uncovers no large jump', 0, 4000, 900, 128],
  ['never beyond the end', 199, 200, 30, 200],
  ['content that has shrunk', 300, 200, 30, 200],
])('%s', (_, revealY, height, time, expected) => {
  expect(revealStep(revealY, height, time)).toBeCloseTo(expected)
})
