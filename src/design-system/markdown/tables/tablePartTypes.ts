import type { ComponentType } from 'react'
import type { TableRow } from './richCell'

export type TablePartProps = {
  rows: TableRow[]
  /** Column widths, from left to right. */
  widths: number[]
  /** Estimated height of the rows, for a browser that has not laid them out yet. */
  height?: number
}

export type TablePart = ComponentType<TablePartProps>
