import { memo } from 'react'
import {
  type NativeSyntheticEvent,
  ScrollView,
  Text,
  TextInput,
  type TextInputChangeEventData,
  type TextStyle,
  View,
} from 'react-native'
import type { Piece } from '@/design-system/text/highlightPieces'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { Colors, variantStyle } from '@/design-system/theme/tokens'
import { fieldFontSize } from './NativeField'
import { type MarkedFieldProps, useMarkedField } from './useMarkedField'

const moveCaret = (field: TextInput, position: number) =>
  (field as unknown as HTMLTextAreaElement).setSelectionRange(position, position)

/** Lets the Return key submit a multi-line field, as on phones. Shift+Return then inserts a line break. */
const submitByReturn = (submit: MarkedFieldProps['onSubmitEditing']) => (event: any) => {
  if (event.key !== 'Enter' || event.shiftKey) return
  // Here Return confirms a suggestion of an input method. Safari reports that only by the key code 229.
  if (event.nativeEvent.isComposing || event.nativeEvent.keyCode === 229) return
  event.preventDefault()
  submit?.(event)
}

type LineProps = { line: string; cut: (line: string) => Piece[]; textStyle: TextStyle; markStyle: TextStyle }

/** Highlights text with a stroke, because a bold font would be wider than the field's own text. */
const Line = memo(function Line({ line, cut, textStyle, markStyle }: LineProps) {
  return (
    <Text style={[styles.line, textStyle]}>
      {cut(line).map(({ text, highlighted }, index) =>
        highlighted ? (
          <Text key={index} style={[styles.mark, markStyle]}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
      {line ? null : '\u200b'}
    </Text>
  )
})

/**
 * In a browser, the text of a field has only one colour. So the field's own text is transparent, and a
 * coloured copy lies over it. The copy determines the height of both, so that their lines break at the same
 * places.
 */
export function MarkedField(props: MarkedFieldProps) {
  const { value, onEdit, onSelect, cut, markStyle, textStyle, maxHeight, onContentHeight, ref, ...rest } =
    props
  const { native, edit, select } = useMarkedField(props, moveCaret)
  const look = textStyle ?? defaultLook
  const field = (
    <View onLayout={({ nativeEvent }) => onContentHeight?.(nativeEvent.layout.height)}>
      <TextInput
        {...rest}
        ref={native}
        multiline
        value={value}
        placeholderTextColor={Colors.placeholder}
        style={[styles.line, look, styles.field]}
        onChange={({ nativeEvent, target }: NativeSyntheticEvent<TextInputChangeEventData>) => {
          const { selectionStart: start, selectionEnd: end } = target as unknown as HTMLTextAreaElement
          edit(nativeEvent.text, { start, end })
        }}
        onSelectionChange={({ nativeEvent }) => select(nativeEvent.selection)}
        onKeyPress={rest.submitBehavior === 'submit' ? submitByReturn(rest.onSubmitEditing) : undefined}
      />
      <View aria-hidden style={styles.drawn}>
        {value ? (
          value
            .split('\n')
            .map((line, index) => (
              <Line key={index} line={line} cut={cut} textStyle={look} markStyle={markStyle} />
            ))
        ) : (
          // Gives the field the height of its placeholder.
          <Text style={[styles.line, look, styles.unseen]}>{rest.placeholder || '\u200b'}</Text>
        )}
      </View>
    </View>
  )
  // The browser scrolls this `ScrollView` to keep the caret of the field visible.
  return maxHeight === undefined ? field : <ScrollView style={{ maxHeight }}>{field}</ScrollView>
}

const defaultLook = { fontSize: fieldFontSize }

const styles = StyleSheet.create({
  line: {
    ...variantStyle.body1,
    color: Colors.text,
    ...inBrowser({ whiteSpace: 'pre-wrap', overflowWrap: 'break-word' }),
  },
  field: {
    ...absoluteFill,
    height: '100%',
    padding: 0,
    color: Colors.transparent,
    ...inBrowser({ overflow: 'hidden', resize: 'none', outlineStyle: 'none', caretColor: Colors.blue_01 }),
  },
  drawn: { pointerEvents: 'none' },
  unseen: { opacity: 0 },
  mark: inBrowser({ WebkitTextStroke: '0.4px' }),
})
