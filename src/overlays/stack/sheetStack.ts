import { makeAutoObservable } from 'mobx'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'

let isInPlace = () => true

/** The sheets that were presented over one another. Only the latest is seen; the one below it waits as it was. */
export const sheetStack = makeAutoObservable({
  sheets: [] as string[],

  get top() {
    return sheetStack.sheets.at(-1)
  },
  present(sheet: string) {
    if (sheetStack.sheets.length === 0) isInPlace = screenStaysInFront()
    sheetStack.sheets = [...sheetStack.sheets.filter((other) => other !== sheet), sheet]
  },
  dismiss(sheet: string) {
    sheetStack.sheets = sheetStack.sheets.filter((other) => other !== sheet)
  },
  dismissAll() {
    sheetStack.sheets = []
  },
  /** The stack goes with the screen that it was opened on. */
  followScreen() {
    if (!isInPlace()) sheetStack.dismissAll()
  },
})

/** Closes the whole stack. */
export const dismissSheetStack = () => sheetStack.dismissAll()
