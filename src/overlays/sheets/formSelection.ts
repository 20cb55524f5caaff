type Id = string | number

/** Forms pass their fields as they are, so fields without a value are skipped. */
export function chosenAtOpening<Item>(
  selections: (Item | null | undefined)[] | undefined,
  isMultiselect: boolean,
  uniqueId: (item: Item) => Id,
): Id[] {
  const ids = (selections ?? []).filter((item): item is Item => item != null).map(uniqueId)
  return isMultiselect ? ids : ids.slice(0, 1)
}

export const toggle = (ids: Id[], id: Id) =>
  ids.includes(id) ? ids.filter((chosen) => chosen !== id) : [...ids, id]

export const isUnchanged = (before: Id[], now: Id[]) =>
  before.length === now.length && now.every((id) => before.includes(id))
