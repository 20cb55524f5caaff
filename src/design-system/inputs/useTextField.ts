import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import type { TextInput as NativeTextInput } from 'react-native'
import { caretAfter } from './caretAfter'
import { isLateCorrection } from './isLateCorrection'
import { recognizedWords } from './recognizedWords'

/** Methods available through the ref of a text field. */
export type FieldHandle = {
  focus: () => void
  blur: () => void
  getText: () => string
  /** Replaces the text without calling `onChangeText`. */
  setText: (text: string) => void
}

export type TextFieldOptions = {
  ref?: Ref<FieldHandle>
  /** Initial text. Later changes of this prop are ignored. */
  value?: string
  /** Initial text if there is no `value`. */
  initValue?: string
  onChangeText?: (text: string) => void
  /** Milliseconds without typing before `onChangeText` is called. */
  debounceDuration?: number
}

/**
 * Returns the caret position of the focused field in a browser. Fields of type "email" report none, and
 * phones keep the caret in place themselves.
 */
function caretOf(field: NativeTextInput | null) {
  const { selectionEnd } = (field ?? {}) as Partial<HTMLInputElement>
  return selectionEnd != null && field?.isFocused() ? selectionEnd : undefined
}

/** Holds the text of a field, and calls `onChangeText` with a delay. */
export function useTextField({
  ref,
  value,
  initValue,
  onChangeText,
  debounceDuration = 0,
}: TextFieldOptions) {
  const native = useRef<NativeTextInput>(null)
  const [text, setText] = useState(value ?? initValue ?? '')
  /** The length of the last text that was not typed. */
  const [givenLength, setGivenLength] = useState(text.length)
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Callers often pass a new function on every render. Only the latest one sees their current state.
  const report = useRef(onChangeText)
  report.current = onChangeText

  const clearedAt = useRef(-Infinity)
  const replace = (next: string) => {
    // A pending `onChangeText` would bring the old text back into the caller's search or form.
    clearTimeout(pause.current)
    clearedAt.current = text && !next ? performance.now() : -Infinity
    setText(next)
  }
  const type = (next: string) => {
    if (isLateCorrection(next, clearedAt.current)) return
    replace(next)
    clearedAt.current = -Infinity
    pause.current = setTimeout(() => report.current?.(recognizedWords(next)), debounceDuration)
  }

  const [caret, setCaret] = useState<{ place: number }>()
  // Runs after the new text has been rendered, because a browser moves the caret to the end of a replaced
  // text.
  useLayoutEffect(() => {
    const field = native.current as unknown as HTMLInputElement | null
    if (caret) field?.setSelectionRange(caret.place, caret.place)
  }, [caret])

  useImperativeHandle(ref, () => ({
    focus: () => native.current?.focus(),
    blur: () => native.current?.blur(),
    getText: () => recognizedWords(text),
    setText(next) {
      const place = caretOf(native.current)
      if (place !== undefined) setCaret({ place: caretAfter(text, place, next) })
      setGivenLength(next.length)
      replace(next)
    },
  }))
  return { native, text, givenLength, replace, type }
}
