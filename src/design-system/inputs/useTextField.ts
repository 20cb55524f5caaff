import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import type { TextInput as NativeTextInput } from 'react-native'
import { caretAfter } from './caretAfter'

/** What a screen may do with a field from outside. */
export type FieldHandle = {
  focus: () => void
  blur: () => void
  getText: () => string
  /** Replaces the text without reporting it as a change. */
  setText: (text: string) => void
}

export type TextFieldOptions = {
  ref?: Ref<FieldHandle>
  /** The text to start with; later changes are not followed. */
  value?: string
  /** Taken when there is no `value`. */
  initValue?: string
  onChangeText?: (text: string) => void
  /** How long typing has to rest before `onChangeText` hears of it, in milliseconds. */
  debounceDuration?: number
}

/** The caret of a browser's field somebody writes in; a field for addresses tells none, and phones keep theirs. */
function caretOf(field: NativeTextInput | null) {
  const { selectionEnd } = (field ?? {}) as Partial<HTMLInputElement>
  return selectionEnd != null && field?.isFocused() ? selectionEnd : undefined
}

/** The text of a field, which the field keeps itself, and the delayed report of what is typed. */
export function useTextField({
  ref,
  value,
  initValue,
  onChangeText,
  debounceDuration = 0,
}: TextFieldOptions) {
  const native = useRef<NativeTextInput>(null)
  const [text, setText] = useState(value ?? initValue ?? '')
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Callers often pass a new function with every drawing; the one of the last drawing knows their latest state.
  const report = useRef(onChangeText)
  report.current = onChangeText

  const replace = (next: string) => {
    // A report still waiting would bring the old text back into the caller's search or form.
    clearTimeout(pause.current)
    setText(next)
  }
  const type = (next: string) => {
    replace(next)
    pause.current = setTimeout(() => report.current?.(next), debounceDuration)
  }

  const [caret, setCaret] = useState<{ place: number }>()
  // Drawn together with the new text: a browser puts the caret at the end of what is replaced.
  useLayoutEffect(() => {
    const field = native.current as unknown as HTMLInputElement | null
    if (caret) field?.setSelectionRange(caret.place, caret.place)
  }, [caret])

  useImperativeHandle(ref, () => ({
    focus: () => native.current?.focus(),
    blur: () => native.current?.blur(),
    getText: () => text,
    setText(next) {
      const place = caretOf(native.current)
      if (place !== undefined) setCaret({ place: caretAfter(text, place, next) })
      replace(next)
    },
  }))
  return { native, text, replace, type }
}
