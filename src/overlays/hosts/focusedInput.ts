import { TextInput } from 'react-native'

type Frame = (x: number, y: number, width: number, height: number) => void
type Input = {
  blur(): void
  focus(): void
  measureInWindow(onMeasured: Frame): void
  measureLayout(ancestor: object, onMeasured: Frame, onFailed: () => void): void
}
type InputState = { currentlyFocusedInput?(): Input | null; currentlyFocusedField?(): Input | null }

/** The focused text input. Phones and browsers use different names for this function. */
export const focusedInput = () => {
  const state = TextInput.State as unknown as InputState
  return state.currentlyFocusedInput ? state.currentlyFocusedInput() : state.currentlyFocusedField?.()
}
