type Row = { close: () => void } | null

/** At most one row of the app shows its actions. */
let opened: Row = null

export function closePrevOpened(row: Row) {
  if (opened !== row) opened?.close()
  opened = row
}

export const closeAllActions = () => closePrevOpened(null)
