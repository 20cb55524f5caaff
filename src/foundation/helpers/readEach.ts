/** Converts rows and skips those that `read` throws on: one bad record must not lose the whole list. */
export const readEach = <Row, Record>(rows: readonly Row[], read: (row: Row) => Record): Record[] =>
  rows.flatMap((row) => {
    try {
      return [read(row)]
    } catch {
      return []
    }
  })
