import { type ComponentType, type LazyExoticComponent, lazy } from 'react'
import type { SheetLoader } from '@/foundation/registries/areas'
import type { SheetName } from '@/foundation/registries/sheetProps'

type SheetTable = Record<SheetName, SheetLoader>

let table: SheetTable
const sheets = new Map<SheetName, LazyExoticComponent<ComponentType<any>>>()

/** Called at app start with the sheets of all features, so that the host does not import any feature. */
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

/** Call this after a sheet's code has failed to load, so that the next request loads it again. */
export const forgetSheet = (name: SheetName) => sheets.delete(name)
