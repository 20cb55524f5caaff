import { withoutHalfMarks } from './withoutHalfMarks'

test.each([
  ['1. One\n   - **', '1. One'],
  ['Done.\n====MED', 'Done.'],
  ['Offices:\n| City | Peo', 'Offices:'],
  ['Offices:\n| City | People |\n|--', 'Offices:'],
  ['| City |\n|---|\n| Ha', '| City |\n|---|\n| Ha'],
  ['The [Policy](https://a.b/Leave Pol', 'The Policy'],
  ['- **Annual ', '- **Annual**'],
  ['- **Annual:** 12 **', '- **Annual:** 12 '],
  ['```py\nf(**a', '```py\nf(**a'],
])('%j is shown as %j until more text arrives', (text, expected) => {
  expect(withoutHalfMarks(text)).toBe(expected)
})
