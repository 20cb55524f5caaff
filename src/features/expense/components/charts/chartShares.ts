import { useTheme } from '@/design-system/theme/styles'

/** The rows of a chart take these in turn. */
export const EXPENSE_CHART_COLORS = [
  'blue',
  'yellow',
  'green',
  'purple',
  'cyan',
  'lime_4',
  'primary_7',
  'geekBlue_7',
  'magenta_7',
  'red_7',
] as const

export function useChartColor() {
  const theme = useTheme()
  return (position: number) => theme[EXPENSE_CHART_COLORS[position % EXPENSE_CHART_COLORS.length]]
}

/**
 * What each row has of the whole, in full percent, and where its share starts. The last row takes what rounding has
 * left over.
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
    // Many shares rounded up can leave less than nothing.
    return { ...row, start, percent: Math.max(isLast ? share + remaining : share, 0) }
  })
}
