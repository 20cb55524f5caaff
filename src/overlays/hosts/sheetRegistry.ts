import { type ComponentType, type LazyExoticComponent, lazy } from 'react'
import type { SheetLoader } from '@/foundation/registries/areas'
import type { SheetName } from '@/foundation/registries/sheetProps'

type SheetTable = Record<SheetName, SheetLoader>

let table: SheetTable
const sheets = new Map<SheetName, LazyExoticComponent<ComponentType<any>>>()

/** The composition of the app hands in the table here, so that the host knows no feature. */
export function provideSheets(sheetTable: SheetTable) {
  table = sheetTable
  sheets.clear()
}

export function sheetOf(name: SheetName) {
  if (!sheets.has(name))
    sheets.set(
      name,
      lazy(async () => ({ default: await table[name]() })),
    )
  return sheets.get(name)
}

/** A sheet whose code could not be loaded stays broken until it is asked for anew. */
export const forgetSheet = (name: SheetName) => sheets.delete(name)
