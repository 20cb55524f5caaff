import type { ReactNode } from 'react'
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  Platform,
  type StyleProp,
  type TextStyle,
  View,
} from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontFamily, FontSize } from '@/design-system/theme/tokens'
import { useBlurAtEnd } from './useBlurAtEnd'
import type { useTextField } from './useTextField'

/** Props that `TextInput` and `TextArea` pass on to the native text field. */
export type NativeFieldProps = Omit<
  NativeTextInputProps,
  'value' | 'defaultValue' | 'onChangeText' | 'onFocus' | 'onBlur' | 'placeholder' | 'style'
> & {
  /** An element is shown over the field while the field is empty. */
  placeholder?: ReactNode
  textStyle?: StyleProp<TextStyle>
  onFocus?: () => void
  onBlur?: () => void
}

type Props = NativeFieldProps & {
  field: ReturnType<typeof useTextField>
  /** The field grows with its text. */
  isGrowing?: boolean
}

/** The native text field in the app's style. Fills its `FieldFrame`. */
export function NativeField(props: Props) {
  const { field, isGrowing, placeholder, textStyle, textAlignVertical, onFocus, onBlur, ...rest } = props
  const isReadyText = typeof placeholder === 'string'
  useBlurAtEnd(field.native)
  return (
    <View style={styles.place}>
      {placeholder && !isReadyText && !field.text ? (
        <View style={[styles.placeholder, rest.multiline && styles.atTop]}>
          <BaseText textColor={Colors.grey_05} style={[styles.placeholderText, textStyle]}>
            {placeholder}
          </BaseText>
        </View>
      ) : null}
      <NativeTextInput
        allowFontScaling={false}
        {...rest}
        // A saved text may be longer than the limit. Android would cut it, and an edit would save it like that.
        maxLength={rest.maxLength && Math.max(rest.maxLength, field.givenLength)}
        ref={field.native}
        value={field.text}
        onChangeText={field.type}
        onFocus={() => onFocus?.()}
        onBlur={() => onBlur?.()}
        placeholder={isReadyText ? placeholder : undefined}
        placeholderTextColor={Colors.grey_05}
        selectionColor={Colors.blue_01}
        textAlignVertical={textAlignVertical ?? 'top'}
        style={[styles.field, isGrowing && styles.growing, textStyle]}
      />
    </View>
  )
}

// Mobile browsers zoom in when a field with a smaller font gets the focus, and do not zoom out again.
const isTouchBrowser = Platform.OS === 'web' && matchMedia('(pointer: coarse)').matches
export const fieldFontSize = isTouchBrowser ? 16 : FontSize.MS

// Aligns the placeholder with the text, because native fields on phones have an inner padding.
const start = Platform.select({ ios: { top: 5, left: 2 }, android: { top: 5, left: 4 }, default: {} })

const styles = StyleSheet.create({
  place: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
  placeholder: {
    ...absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'none',
    ...start,
  },
  atTop: { alignItems: 'flex-start' },
  placeholderText: { fontSize: fieldFontSize, lineHeight: 20 },
  field: {
    flexGrow: 1,
    flexShrink: 1,
    width: '100%',
    backgroundColor: Colors.transparent,
    color: Colors.black_03,
    fontFamily: FontFamily.regular,
    fontSize: fieldFontSize,
    ...inBrowser({ minHeight: 0, lineHeight: '20px', outlineStyle: 'none', caretColor: Colors.blue_01 }),
  },
  growing: inBrowser({ fieldSizing: 'content', paddingTop: 9, paddingBottom: 9 }),
})
