import type { ComponentType } from 'react'
import type { TableRow } from './richCell'

export type TableGridProps = {
  rows: TableRow[]
  /** Of the columns, from left to right. */
  widths: number[]
}

export type TableGrid = ComponentType<TableGridProps>
