type Row = { close: () => void } | null

/** The row whose actions are open. There is at most one in the whole app. */
let opened: Row = null

export function closePrevOpened(row: Row) {
  if (opened !== row) opened?.close()
  opened = row
}

export const closeAllActions = () => closePrevOpened(null)
