import { useTheme } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'

/** The colours for the rows of a chart, by position. They repeat after the last one. */
export function useChartColor() {
  const { blue, yellow, green, purple, cyan, lime_4, geekBlue_7, magenta_7, red_7 } = AppTheme
  const { primary_7 } = useTheme()
  const colors = [blue, yellow, green, purple, cyan, lime_4, primary_7, geekBlue_7, magenta_7, red_7]
  return (position: number) => colors[position % colors.length]
}

/**
 * Adds the share of each row in whole percent, and `start`, the sum of the shares before it. The last row
 * also gets the remainder from rounding.
 */
export function computeChartPercents<Field extends string, Row extends Record<Field, number>>(
  rows: readonly Row[],
  field: Field,
) {
  const total = rows.reduce((sum, row) => sum + row[field], 0)
  if (!total) return rows.map((row) => ({ ...row, percent: 0, start: 0 }))
  let remaining = 100
  return rows.map((row, position) => {
    const share = Math.round((row[field] / total) * 100)
    const start = 100 - remaining
    if (remaining > 0) remaining -= share
    const isLast = position === rows.length - 1
    // If many shares were rounded up, the remainder can be negative.
    return { ...row, start, percent: Math.max(isLast ? share + remaining : share, 0) }
  })
}
