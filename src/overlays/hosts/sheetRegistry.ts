import { type ComponentType, type LazyExoticComponent, lazy } from 'react'
import type { SheetLoader } from '@/foundation/registries/areas'
import type { SheetName } from '@/foundation/registries/sheetProps'

type SheetTable = { [Name in SheetName]?: SheetLoader }

let table: SheetTable = {}
const sheets = new Map<SheetName, LazyExoticComponent<ComponentType<any>>>()

/** The composition of the app hands in the table here, so that the host knows no feature. */
export function provideSheets(sheetTable: SheetTable) {
  table = sheetTable
  sheets.clear()
}

/** Stands for the sheets of features that are still to come. */
const placeholder: SheetLoader = async () => (await import('../sheets/PlaceholderSheet')).PlaceholderSheet

export function sheetOf(name: SheetName) {
  const load = table[name] ?? placeholder
  if (!sheets.has(name))
    sheets.set(
      name,
      lazy(async () => ({ default: await load() })),
    )
  return sheets.get(name)
}

/** A sheet whose code could not be loaded stays broken until it is asked for anew. */
export const forgetSheet = (name: SheetName) => sheets.delete(name)
