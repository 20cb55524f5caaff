import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import type { TextInput, TextInputProps, TextStyle } from 'react-native'
import type { Piece } from '@/design-system/text/highlightPieces'

/** Character positions; the caret is a selection without length. */
export type TextSelection = { start: number; end: number }

export type TextEdit = {
  text: string
  /** The selection before the edit. */
  before: TextSelection
  selection: TextSelection
}

export type MarkedFieldHandle = {
  focus: () => void
  blur: () => void
  /** Moves the caret after the current text has been rendered. */
  setCaret: (position: number) => void
}

/** Text style of the field. In a browser, also of the coloured copy that lies over the field's text. */
export type MarkedTextStyle = Pick<TextStyle, 'color' | 'fontFamily' | 'lineHeight'> & { fontSize: number }

type Passed =
  | 'accessibilityLabel'
  | 'autoFocus'
  | 'editable'
  | 'maxLength'
  | 'onBlur'
  | 'onFocus'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'returnKeyType'
  | 'submitBehavior'
  | 'testID'

export type MarkedFieldProps = Pick<TextInputProps, Passed> & {
  ref?: Ref<MarkedFieldHandle>
  value: string
  onEdit: (edit: TextEdit) => void
  /** Called when the selection changes without an edit. */
  onSelect?: (selection: TextSelection) => void
  /**
   * Splits one line into highlighted and plain pieces. Pass a memoised function: a new one re-renders every
   * line.
   */
  cut: (line: string) => Piece[]
  markStyle: Pick<TextStyle, 'color' | 'backgroundColor'>
  textStyle?: MarkedTextStyle
  /** The height from which the field scrolls. Without `maxHeight` the field grows with its text. */
  maxHeight?: number
  onContentHeight?: (height: number) => void
}

const isSame = (a: TextSelection, b: TextSelection) => a.start === b.start && a.end === b.end

/** Tracks and moves the caret, for both the native and the browser version of `MarkedField`. */
export function useMarkedField(
  { ref, onEdit, onSelect }: MarkedFieldProps,
  moveCaret: (field: TextInput, position: number) => void,
) {
  const native = useRef<TextInput>(null)
  const last = useRef<TextSelection>({ start: 0, end: 0 })
  const [wish, setWish] = useState<{ position: number }>()

  // Runs after the new text has been rendered, because replacing a field's text moves its caret to the end.
  useLayoutEffect(() => {
    if (wish && native.current) moveCaret(native.current, wish.position)
  }, [wish, moveCaret])

  useImperativeHandle(ref, () => ({
    focus: () => native.current?.focus(),
    blur: () => native.current?.blur(),
    setCaret(position) {
      last.current = { start: position, end: position }
      setWish({ position })
    },
  }))
  return {
    native,
    edit(text: string, selection: TextSelection) {
      const before = last.current
      last.current = selection
      onEdit({ text, before, selection })
    },
    select(selection: TextSelection) {
      if (isSame(selection, last.current)) return
      last.current = selection
      onSelect?.(selection)
    },
  }
}
