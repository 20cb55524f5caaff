import { useCallback, useLayoutEffect, useRef } from 'react'
import { TextInput } from 'react-native'
import { PlainText } from '@/design-system/text/PlainText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontFamily, variantStyle } from '@/design-system/theme/tokens'
import { isLateCorrection } from './isLateCorrection'
import { recognizedWords } from './recognizedWords'
import { useBlurAtEnd } from './useBlurAtEnd'
import { type MarkedFieldProps, type TextSelection, useMarkedField } from './useMarkedField'

// Waits for a frame, because a native command would run before the new text is set. The mock in tests has no
// `setSelection`.
const moveCaret = (field: TextInput, position: number) =>
  void requestAnimationFrame(() => field.setSelection?.(position, position))

/** On phones the native text field can render coloured parts itself. */
export function MarkedField(props: MarkedFieldProps) {
  const { value, onEdit, onSelect, cut, markStyle, textStyle, maxHeight, onContentHeight, ref, ...rest } =
    props
  const { native, edit, select } = useMarkedField(props, moveCaret)
  useBlurAtEnd(native)
  const known = useRef(value)
  const clearedAt = useRef(-Infinity)
  useLayoutEffect(() => {
    clearedAt.current = !value && known.current ? performance.now() : -Infinity
    known.current = value
  }, [value])
  const pieces = useCallback(
    (line: string, index: number) => [
      index > 0 ? '\n' : '',
      ...cut(line).map(({ text, highlighted }, part) =>
        highlighted ? (
          <PlainText key={`${index} ${part}`} style={[textStyle, styles.mark, markStyle]}>
            {text}
          </PlainText>
        ) : (
          text
        ),
      ),
    ],
    [cut, markStyle, textStyle],
  )
  return (
    <TextInput
      {...rest}
      ref={native}
      multiline
      allowFontScaling={false}
      scrollEnabled={maxHeight !== undefined}
      placeholderTextColor={Colors.placeholder}
      selectionColor={Colors.blue_01}
      style={[styles.field, textStyle, { maxHeight }]}
      onChange={({ nativeEvent }) => {
        // The types lack `selection`, which both iOS and Android send.
        const { text: typed, selection } = nativeEvent as { text: string; selection?: TextSelection }
        // With the sign for dictated words, the text would be rendered anew, which ends the dictation.
        const text = recognizedWords(typed)
        if (isLateCorrection(text, clearedAt.current)) {
          return void requestAnimationFrame(() => native.current?.clear())
        }
        clearedAt.current = -Infinity
        known.current = text
        edit(text, selection ?? { start: text.length, end: text.length })
      }}
      onSelectionChange={({ nativeEvent }) => select(nativeEvent.selection)}
      onContentSizeChange={({ nativeEvent }) => onContentHeight?.(nativeEvent.contentSize.height)}
    >
      {value.split('\n').map(pieces)}
    </TextInput>
  )
}

const styles = StyleSheet.create({
  field: { ...variantStyle.body1, color: Colors.text, padding: 0, textAlignVertical: 'top' },
  mark: { fontFamily: FontFamily.semiBold },
})
