import { type ComponentType, type LazyExoticComponent, lazy } from 'react'
import type { SheetName } from './sheetNames'

/** Loads a sheet's component when the sheet is first opened. */
export type SheetLoader = () => Promise<ComponentType<any>>
export type SheetTable = Record<SheetName, SheetLoader>

let table: SheetTable | undefined
const sheets = new Map<SheetName, LazyExoticComponent<ComponentType<any>>>()

/** The composition of the app hands in the table here, so that the host knows no feature. */
export function provideSheets(sheetTable: SheetTable) {
  table = sheetTable
  sheets.clear()
}

export function sheetOf(name: SheetName) {
  const load = table?.[name]
  if (load && !sheets.has(name))
    sheets.set(
      name,
      lazy(async () => ({ default: await load() })),
    )
  return sheets.get(name)
}

/** A sheet whose code could not be loaded stays broken until it is asked for anew. */
export const forgetSheet = (name: SheetName) => sheets.delete(name)
