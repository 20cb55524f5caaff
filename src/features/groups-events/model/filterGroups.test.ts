import { filterGroups } from './filterGroups'
import type { GroupSection } from './GroupRecord'

const section = (key: string, ...names: string[]) =>
  ({ key, data: names.map((name) => ({ id: name, name })) }) as unknown as GroupSection
const sections = [section('1', 'Lunch Club', 'Design', 'Chạy bộ'), section('2')]

test.each([
  ['nothing was typed', undefined, { 1: ['Lunch Club', 'Design', 'Chạy bộ'], 2: [] }],
  ['the text was deleted', '', { 1: ['Lunch Club', 'Design', 'Chạy bộ'] }],
  ['a part in capitals was typed', 'LUNCH c', { 1: ['Lunch Club'] }],
  ['the keyboard has completed a word', 'Design ', { 1: ['Design'] }],
  ['the accents were left out', 'chay bo', { 1: ['Chạy bộ'] }],
  ['no name holds the text', 'x', {}],
])('filterGroups returns the matching sections when %s', (_, search, shown) => {
  const found = filterGroups(sections, search).map(({ key, data }) => [key, data.map(({ name }) => name)])
  expect(Object.fromEntries(found)).toEqual(shown)
})
