import { makeAutoObservable, observable } from 'mobx'
import { screenStaysInFront } from '@/foundation/navigation/navigationService'
import type { SheetName } from '@/foundation/registries/sheetProps'
import { runAfterInteractions } from '@/platform/interactions'
import type { BottomSheetOptions, ShowSheetArgs } from './types'

type Request = ShowSheetArgs & {
  name: SheetName
  /** Whether the screen that opened the sheet is still focused. */
  isInPlace: () => boolean
}

const requiresAnswer = (options?: BottomSheetOptions) => options?.backdropTouchable === false

/** State of the root sheet: which sheet is shown, and how calls during its animations are handled. */
export function createRootSheetState() {
  // Requested while another sheet was closing. Opens once that sheet has closed.
  let next: Request | undefined
  let isInPlace = () => true

  const state = makeAutoObservable(
    {
      currentSheet: undefined as SheetName | undefined,
      sheetProps: undefined as object | undefined,
      bottomSheetProps: undefined as BottomSheetOptions | undefined,
      /** True while the sheet closes. The mounted container then runs the closing animation. */
      flagAnimBeforeClose: false,
      /** True as soon as the sheet starts to close, so that a second quick tap does not choose again. */
      ignoresPresses: false,
      /** Counts the opened sheets. Used as React key, so that each gets a new container. */
      opening: 0,

      show(name: SheetName, args: ShowSheetArgs = {}) {
        const request = { name, ...args, isInPlace: screenStaysInFront() }
        runAfterInteractions(() => {
          if (state.currentSheet && state.flagAnimBeforeClose) next = request
          else state.present(request)
        })
      },

      hide() {
        state.ignoresPresses = true
        runAfterInteractions(() => {
          const dropped = next
          next = undefined
          state.startClosing()
          dropped?.options?.onClose?.()
        })
      },

      /** Closes the sheet, unless it requires an answer. */
      hideUnlessRequired() {
        if (!requiresAnswer(state.bottomSheetProps)) state.hide()
      },

      startClosing() {
        if (!state.currentSheet) return
        state.flagAnimBeforeClose = true
        state.ignoresPresses = true
      },

      /** Called at the end of the closing animation. */
      closed() {
        try {
          state.bottomSheetProps?.onClose?.()
        } finally {
          state.clear()
        }
      },

      /** Called when the host unmounts. Drops the open sheet and the next one. */
      dismiss() {
        next = undefined
        if (state.currentSheet) state.closed()
      },

      /** Called when a drag ends without closing the sheet, even if the sheet was already closing. */
      kept() {
        state.flagAnimBeforeClose = false
        state.ignoresPresses = false
        state.presentNext()
      },

      /** Closes the sheet if the user has left its screen, unless the sheet requires an answer. */
      followScreen() {
        if (!isInPlace() && !requiresAnswer(state.bottomSheetProps)) state.startClosing()
      },

      present({ name, props, options, ...request }: Request) {
        // The user has left the screen before the sheet could open.
        if (!request.isInPlace() && !requiresAnswer(options)) return options?.onClose?.()
        isInPlace = request.isInPlace
        if (!state.currentSheet) state.opening += 1
        state.currentSheet = name
        state.sheetProps = props
        state.bottomSheetProps = options
        state.flagAnimBeforeClose = false
        state.ignoresPresses = false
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
