import { makeAutoObservable } from 'mobx'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'

let isInPlace = () => true

/** The ids of the presented sheets. Only the last one is visible. The others keep their state. */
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
  /** Closes the stack if the user has left the screen that opened it. */
  followScreen() {
    if (!isInPlace()) sheetStack.dismissAll()
  },
})

/** Closes the whole stack. */
export const dismissSheetStack = () => sheetStack.dismissAll()
