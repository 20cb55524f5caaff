import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import type { TextInput, TextInputProps, TextStyle } from 'react-native'
import type { Piece } from '@/design-system/text/highlightPieces'

/** Character positions; the caret is a selection without length. */
export type TextSelection = { start: number; end: number }

export type TextEdit = {
  text: string
  /** What was selected before the edit. */
  before: TextSelection
  selection: TextSelection
}

export type MarkedFieldHandle = {
  focus: () => void
  blur: () => void
  /** Puts the caret there once the text of this moment is drawn. */
  setCaret: (position: number) => void
}

/** The letters' measures; both the field and what a browser draws in its place follow them. */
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
  /** The caret has moved without an edit. */
  onSelect?: (selection: TextSelection) => void
  /** Finds what stands out in one line. Keep it the same function: a new one draws every line again. */
  cut: (line: string) => Piece[]
  markStyle: Pick<TextStyle, 'color' | 'backgroundColor'>
  textStyle?: MarkedTextStyle
  /** From this height on the field scrolls; without it the field grows with its text. */
  maxHeight?: number
  onContentHeight?: (height: number) => void
}

const isSame = (a: TextSelection, b: TextSelection) => a.start === b.start && a.end === b.end

/** What both forms of the field share: where the caret was, is and shall be. */
export function useMarkedField(
  { ref, onEdit, onSelect }: MarkedFieldProps,
  moveCaret: (field: TextInput, position: number) => void,
) {
  const native = useRef<TextInput>(null)
  const last = useRef<TextSelection>({ start: 0, end: 0 })
  const [wish, setWish] = useState<{ position: number }>()

  // Drawn together with the new text: a field whose text is replaced puts its caret at the end.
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
