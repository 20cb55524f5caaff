import { TextInput } from 'react-native'

type Frame = (x: number, y: number, width: number, height: number) => void
type Input = { blur(): void; focus(): void; measureInWindow(onMeasured: Frame): void }
type InputState = { currentlyFocusedInput?(): Input | null; currentlyFocusedField?(): Input | null }

/** The text field that has the focus; phones and browsers name the question differently. */
export const focusedInput = () => {
  const state = TextInput.State as unknown as InputState
  return state.currentlyFocusedInput ? state.currentlyFocusedInput() : state.currentlyFocusedField?.()
}
