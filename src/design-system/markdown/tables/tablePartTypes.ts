import type { ComponentType } from 'react'
import type { TableRow } from './richCell'

export type TablePartProps = {
  rows: TableRow[]
  /** Of the columns, from left to right. */
  widths: number[]
  /** About as high as the rows will be, where a browser may lay them out later. */
  height?: number
}

export type TablePart = ComponentType<TablePartProps>
