import { type InfiniteData, type QueryKey, replaceEqualDeep } from '@tanstack/react-query'
import { queryClient } from './queryClient'

// Lists redraw a row when its record is another object. What is not changed here therefore stays the same one.

type Row = { id: string }
export type PagedList<Item> = InfiniteData<Item[], unknown>

/** The list with its changed pages, or nothing when none has changed, so that nothing is written. */
export function changePages<Page>(
  list: InfiniteData<Page, unknown>,
  change: (page: Page, index: number) => Page,
) {
  const pages = list.pages.map(change)
  return pages.some((page, index) => page !== list.pages[index]) ? { ...list, pages } : undefined
}

export const changeRow = <Item extends Row>(
  list: PagedList<Item>,
  id: string,
  change: (row: Item) => Item,
): PagedList<Item> | undefined =>
  changePages(list, (page) =>
    page.some((row) => row.id === id) ? page.map((row) => (row.id === id ? change(row) : row)) : page,
  )

/** Sets fields of a row in one cached list; nothing happens without the list or the row. */
export const patchListedRow = <Item extends Row>(key: QueryKey, id: string, fields: Partial<Item>) =>
  void queryClient.setQueryData<PagedList<Item>>(
    key,
    (list) => list && changeRow(list, id, (row) => ({ ...row, ...fields })),
  )

/**
 * For the `structuralSharing` of paged lists. The library compares records by position, so that one new record on
 * top would renew all others; here each one is compared with its own earlier form.
 */
export function shareRows(earlier: unknown, next: unknown) {
  const before = earlier as PagedList<Row> | undefined
  const after = next as PagedList<Row>
  if (!before || before === after) return after
  // Backwards, since of a repeated row the first one is shown.
  const rowsBefore = before.pages.flat().reverse()
  const known = new Map(rowsBefore.map((row) => [row.id, row]))
  const pages = after.pages.map((page, index) => {
    const old = before.pages[index]
    if (page === old) return page
    const rows = page.map((row) => replaceEqualDeep(known.get(row.id), row))
    return old?.length === rows.length && rows.every((row, place) => row === old[place]) ? old : rows
  })
  const isSame =
    pages.length === before.pages.length &&
    pages.every((page, index) => page === before.pages[index]) &&
    after.pageParams.every((param, index) => param === before.pageParams[index])
  return isSame ? before : { ...after, pages }
}

/**
 * The pages without rows that were shown before: what is added on the server between two requests
 * pushes the last rows of one page into the next.
 */
export function withoutRepeats<Item extends Row>(pages: Item[][]): Item[][] {
  const seen = new Set<string>()
  return pages.map((page) => {
    const fresh = page.filter(({ id }) => !seen.has(id) && seen.add(id))
    return fresh.length === page.length ? page : fresh
  })
}
