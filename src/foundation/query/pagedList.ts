import { type InfiniteData, type QueryKey, replaceEqualDeep } from '@tanstack/react-query'
import { queryClient } from './queryClient'

// Lists re-render a row when its record is a new object, so these functions keep unchanged objects.

type Row = { id: string }
export type PagedList<Item> = InfiniteData<Item[], unknown>

/** The list with its changed pages. Undefined if none has changed, so that the cache is not written. */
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

/** Sets fields of a row in one cached list. Does nothing if the list or the row is not cached. */
export const patchListedRow = <Item extends Row>(key: QueryKey, id: string, fields: Partial<Item>) =>
  void queryClient.setQueryData<PagedList<Item>>(
    key,
    (list) => list && changeRow(list, id, (row) => ({ ...row, ...fields })),
  )

/** The type of a page's rows. A page is an array or contains one in `Field`. */
export type RowIn<Page, Field extends string> = Page extends readonly (infer Item)[]
  ? Item
  : Field extends keyof Page
    ? NonNullable<Page[Field]> extends readonly (infer Item)[]
      ? Item
      : never
    : never

type IdOf = (row: any) => unknown

const ownId: IdOf = ({ id }) => id

/** The rows of a page, without missing records. */
const rowsOf = (page: any, field = 'data'): any[] =>
  (Array.isArray(page) ? page : page?.[field])?.filter(Boolean) ?? []

/**
 * For the `structuralSharing` option of paged lists. React Query compares records by position, so one new
 * record at the top would replace all others. This function compares the records with the same id.
 */
export const sharePages =
  (field = 'data', idOf: IdOf = ownId) =>
  (earlier: unknown, next: unknown) => {
    const before = earlier as InfiniteData<any> | undefined
    const after = next as InfiniteData<any>
    if (!before || before === after) return after
    // Reversed, because the list shows the first copy of a repeated row and a Map keeps the last.
    const rowsBefore = before.pages.flatMap((page) => rowsOf(page, field)).reverse()
    const known = new Map(rowsBefore.map((row) => [idOf(row), row]))
    const share = (row: unknown) => (row ? replaceEqualDeep(known.get(idOf(row)), row) : row)
    const pages = after.pages.map((page, index) => {
      const old = before.pages[index]
      if (page === old || replaceEqualDeep(old, page) === old) return old
      if (Array.isArray(page)) return page.map(share)
      return page?.[field] ? { ...page, [field]: page[field].map(share) } : page
    })
    const isSame =
      pages.length === before.pages.length &&
      pages.every((page, index) => page === before.pages[index]) &&
      replaceEqualDeep(before.pageParams, after.pageParams) === before.pageParams
    return isSame ? before : { ...after, pages }
  }

export const shareRows = sharePages()

/**
 * Removes rows that an earlier page already contains. A record that is added on the server between two
 * requests pushes the last row of one page into the next.
 */
export function withoutRepeats<Item>(pages: Item[][], idOf: IdOf = ownId): Item[][] {
  const seen = new Set<unknown>()
  return pages.map((page) => {
    const fresh = page.filter((row) => {
      const id = idOf(row)
      return id === undefined || (!seen.has(id) && seen.add(id))
    })
    return fresh.length === page.length ? page : fresh
  })
}

/** All pages as one list, each row once. */
export const joinRows = (pages: readonly unknown[], field?: string, idOf?: IdOf): unknown[] =>
  withoutRepeats(
    pages.map((page) => rowsOf(page, field)),
    idOf,
  ).flat()

/**
 * The number of the next page, or undefined at the end. An empty page after the first one ends the list,
 * whatever `total` says, because `total` may count rows that the server never sends. `received` includes rows
 * that could not be parsed.
 */
export function nextPage(pages: readonly any[], field?: string) {
  const count = (page: any): number => page?.received ?? rowsOf(page, field).length
  const last = pages[pages.length - 1]
  const loaded = pages.reduce((sum, page) => sum + count(page), 0)
  const isEnd = count(last) > 0 ? loaded >= (last.total ?? Number.POSITIVE_INFINITY) : pages.length > 1
  return isEnd ? undefined : pages.length
}

/** Removes all pages but the first from a cached list. They load again when the user scrolls to them. */
export function keepFirstPage(queryKey: QueryKey, { onlyUnseen = false } = {}) {
  const query = queryClient.getQueryCache().find({ queryKey, exact: true })
  const list = query?.state.data as InfiniteData<unknown> | undefined
  if (!query || !list?.pages || list.pages.length < 2) return
  if (onlyUnseen && query.getObserversCount() > 0) return
  // Changes only the data: a stale or failed query stays stale or failed.
  query.setState({ data: { pages: list.pages.slice(0, 1), pageParams: list.pageParams.slice(0, 1) } })
}
