/** Page 1 replaces a list, later pages continue it. A record that has moved down since comes only once. */
export function withPage<Item extends { id: string }>(
  held: readonly Item[],
  page: number,
  items: readonly Item[],
): Item[] {
  const known = new Set(page === 1 ? [] : held.map(({ id }) => id))
  return [...(page === 1 ? [] : held), ...items.filter(({ id }) => !known.has(id))]
}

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
