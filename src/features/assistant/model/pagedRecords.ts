/**
 * Page 1 replaces the list, later pages are appended. Skips null records, and records that have moved down
 * from an earlier page.
 */
export function withPage<Item extends { id: string }>(
  held: readonly Item[],
  page: number,
  items: readonly Item[],
): Item[] {
  const before = page === 1 ? [] : held
  const known = new Set(before.map(({ id }) => id))
  return [...before, ...items.filter((item) => item && !known.has(item.id) && known.add(item.id))]
}

/**
 * Returns the number of complete pages in a list after a deletion. The first record of the next page has
 * moved up into the last one, so that page must be loaded again.
 */
export const wholePages = (held: readonly unknown[], pageSize: number) => Math.floor(held.length / pageSize)

/** Puts a removed record back into its former place. */
export function putBack<Item extends { id: string }>(
  held: readonly Item[],
  item: Item,
  before: readonly Item[],
): Item[] {
  if (held.some(({ id }) => id === item.id)) return [...held]
  const followers = new Set(before.slice(before.indexOf(item) + 1).map(({ id }) => id))
  const index = held.findIndex(({ id }) => followers.has(id))
  return index < 0 ? [...held, item] : [...held.slice(0, index), item, ...held.slice(index)]
}

export const without = <Item extends { id: string }>(held: readonly Item[], id: string): Item[] =>
  held.filter((item) => item.id !== id)

/** The list with the fields of one record changed. */
export const changed = <Item extends { id: string }>(
  held: readonly Item[],
  id: string,
  fields: Partial<Item>,
): Item[] => held.map((item) => (item.id === id ? { ...item, ...fields } : item))
