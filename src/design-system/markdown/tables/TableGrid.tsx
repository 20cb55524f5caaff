import { memo, startTransition, useEffect, useState } from 'react'
import { View } from 'react-native'
import { variantStyle } from '@/design-system/theme/tokens'
import { cutRows } from './cutRows'
import { CELL_PADDING, sum } from './layoutTable'
import type { TableRow } from './richCell'
import { TablePart } from './TablePart'
import type { TablePartProps } from './tablePartTypes'

const PART_LENGTH = 20
/** Parts in the first render. Two parts have 40 rows, which are taller than any phone screen. */
const FIRST_PARTS = 2
const LETTERS_IN_LINE = 32

const heightOf = (rows: TableRow[]) =>
  sum(
    rows.map(({ cells }) => {
      const longest = Math.max(...cells.map(({ plainText }) => plainText.length))
      const lines = Math.max(1, Math.ceil(longest / LETTERS_IN_LINE))
      return lines * variantStyle.body2.lineHeight + 2 * CELL_PADDING + 1
    }),
  )

const isSame = (one: readonly unknown[], other: readonly unknown[]) =>
  one.length === other.length && one.every((value, index) => value === other[index])

/** Does not re-render finished rows while more rows stream in. */
const KeptPart = memo(
  (props: TablePartProps) => <TablePart {...props} />,
  (before, now) => isSame(before.rows, now.rows) && isSame(before.widths, now.widths),
)

/** Renders the rows in parts, because a table may have hundreds of rows. */
export function TableGrid({ rows, widths }: Omit<TablePartProps, 'height'>) {
  const [isWhole, setIsWhole] = useState(false)
  // Renders the parts below the screen after the first render, as a transition that does not block input.
  useEffect(() => startTransition(() => setIsWhole(true)), [])
  const parts = cutRows(rows, PART_LENGTH)
  // Correcting an estimated height when a table scrolls into view would move the text being read, so a short
  // table gets none.
  const isShort = parts.length === 1
  const later = isWhole ? [] : parts.splice(FIRST_PARTS)
  return (
    <View style={{ width: sum(widths) }}>
      {parts.map((part, index) => (
        <KeptPart key={index} rows={part} widths={widths} height={isShort ? undefined : heightOf(part)} />
      ))}
      {later.length ? <View style={{ height: sum(later.map(heightOf)) }} /> : null}
    </View>
  )
}
