/** Page 1 replaces a list, later pages continue it. A record that has moved down since comes only once, a lost one not. */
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
 * The number of whole pages that a list holds after a deletion. The first record of the next page has moved up into
 * the last one: that page is asked for again, or the record would never come.
 */
export const wholePages = (held: readonly unknown[], pageSize: number) => Math.floor(held.length / pageSize)

/** Puts a record back where it stood before it was taken out. */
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
