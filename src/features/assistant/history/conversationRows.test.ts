import { conversationRows } from './conversationRows'

const named = (name: string) => ({ id: name, name })
const pinned = [named('Team day'), named('Budget wishes')]
const conversations = [named('Q3 budget review'), named('Team day'), named('Parking')]

test.each([
  ['', ['Pinned', 'Team day', 'Budget wishes', 'History', 'Q3 budget review', 'Parking']],
  [' BUDGET ', ['Pinned', 'Budget wishes', 'History', 'Q3 budget review']],
  ['team', ['Pinned', 'Team day']],
  ['park', ['History', 'Parking']],
  ['zebra', []],
])('the history searched for "%s"', (search, expected) => {
  const rows = conversationRows(pinned, conversations, search)
  expect(rows.map((row) => ('title' in row ? row.title : row.name))).toEqual(expected)
})
