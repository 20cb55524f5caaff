import { joinRows, nextPage, sharePages } from './pagedList'

test.each([
  [[5, 5, 2], 12, undefined],
  [[5, 5, 2], 20, 3],
  [[5, 5, 0], 20, undefined],
  [[0], 0, 1],
  [[5], undefined, 1],
])('nextPage after pages of %j rows and a total of %s is %s', (sizes, total, next) => {
  expect(nextPage(sizes.map((received) => ({ received, total })))).toBe(next)
})

type Row = { key: number; title: string }
const keyOf = ({ key }: Row) => key
const list = (...pages: [key: number, title?: string][][]) => ({
  pageParams: pages.map((_, page) => page),
  pages: pages.map((rows) => ({ total: 9, people: rows.map(([key, title = '']) => ({ key, title })) })),
})
const join = ({ pages }: { pages: unknown[] }) => joinRows(pages, 'people', keyOf) as Row[]

test('sharePages keeps the objects of unchanged records after a refetch', () => {
  const share = sharePages('people', keyOf)
  const before = list([[1], [2]], [[3], [4]])
  expect(share(before, list([[1], [2]], [[3], [4]]))).toBe(before)
  const rows = join(before)
  // A new row 9 at the top has pushed row 2 onto the second page, and row 3 has a new title.
  const after = join(share(before, list([[9], [1]], [[2], [3, 'new']])))
  expect(after.map((row) => rows.indexOf(row))).toEqual([-1, 0, 1, -1])
})

test('joinRows removes repeated and missing rows', () => {
  const { pages } = list([[1], [2]], [[2], [3]])
  expect(join({ pages: [...pages, { people: [null] }, null] }).map(keyOf)).toEqual([1, 2, 3])
})
