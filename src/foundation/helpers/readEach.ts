/** The rows of a list that can be read: a bad record costs its own place and not the list. */
export const readEach = <Row, Record>(rows: readonly Row[], read: (row: Row) => Record): Record[] =>
  rows.flatMap((row) => {
    try {
      return [read(row)]
    } catch {
      return []
    }
  })
