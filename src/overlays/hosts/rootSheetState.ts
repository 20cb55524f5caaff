import { makeAutoObservable, observable } from 'mobx'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import type { SheetName } from '@/foundation/registries/sheetProps'
import { runAfterInteractions } from '@/platform/interactions'
import type { BottomSheetOptions, ShowSheetArgs } from './types'

type Request = ShowSheetArgs & {
  name: SheetName
  /** Whether the screen that asked for the sheet is still in front. */
  isInPlace: () => boolean
}

const insists = (options?: BottomSheetOptions) => options?.backdropTouchable === false

/** Which sheet is shown, and what the calls that come in while it moves do to it. */
export function createRootSheetState() {
  // Asked for while another sheet slides out; it opens once that one is gone.
  let next: Request | undefined
  let isInPlace = () => true

  const state = makeAutoObservable(
    {
      currentSheet: undefined as SheetName | undefined,
      sheetProps: undefined as object | undefined,
      bottomSheetProps: undefined as BottomSheetOptions | undefined,
      /** Raised while the sheet closes; the mounted container answers it with the closing slide. */
      flagAnimBeforeClose: false,
      /** From the call to close on: the second of two quick taps must not choose once more. */
      isSpent: false,
      /** Counts the sheets that slid in, so that each gets a container of its own. */
      opening: 0,

      show(name: SheetName, args: ShowSheetArgs = {}) {
        const request = { name, ...args, isInPlace: screenStaysInFront() }
        runAfterInteractions(() => {
          if (state.currentSheet && state.flagAnimBeforeClose) next = request
          else state.present(request)
        })
      },

      hide() {
        state.isSpent = true
        runAfterInteractions(() => {
          const dropped = next
          next = undefined
          state.startClosing()
          dropped?.options?.onClose?.()
        })
      },

      /** Closes the sheet, unless it insists on an answer. */
      giveWay() {
        if (!insists(state.bottomSheetProps)) state.hide()
      },

      startClosing() {
        if (!state.currentSheet) return
        state.flagAnimBeforeClose = true
        state.isSpent = true
      },

      /** The closing slide has run to its end. */
      closed() {
        try {
          state.bottomSheetProps?.onClose?.()
        } finally {
          state.clear()
        }
      },

      /** The host goes away, and with it whatever is open or waits. */
      dismiss() {
        next = undefined
        if (state.currentSheet) state.closed()
      },

      /** The sheet was caught while it slid out, and stays. */
      kept() {
        state.flagAnimBeforeClose = false
        state.isSpent = false
        state.presentNext()
      },

      /** A sheet goes with the screen that it was opened on, unless it insists on an answer. */
      followScreen() {
        if (!isInPlace() && !insists(state.bottomSheetProps)) state.startClosing()
      },

      present({ name, props, options, ...request }: Request) {
        // Somebody has gone on before the sheet could come.
        if (!request.isInPlace() && !insists(options)) return options?.onClose?.()
        isInPlace = request.isInPlace
        if (!state.currentSheet) state.opening += 1
        state.currentSheet = name
        state.sheetProps = props
        state.bottomSheetProps = options
        state.flagAnimBeforeClose = false
        state.isSpent = false
      },

      clear() {
        state.currentSheet = undefined
        state.sheetProps = undefined
        state.bottomSheetProps = undefined
        state.flagAnimBeforeClose = false
        state.presentNext()
      },

      presentNext() {
        const request = next
        next = undefined
        if (request) state.present(request)
      },
    },
    { sheetProps: observable.ref, bottomSheetProps: observable.ref },
  )
  return state
}

export const rootSheetState = createRootSheetState()
