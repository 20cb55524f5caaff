import { memo, type Ref } from 'react'
import { type StyleProp, type TextStyle, View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontFamily, FontSize } from '@/design-system/theme/tokens'
import { keyOrText } from '@/i18n/textKeys'
import { FieldFrame, type FieldLook } from './FieldFrame'
import { NativeField, type NativeFieldProps } from './NativeField'
import { sortFieldProps } from './sortFieldProps'
import { type FieldHandle, type TextFieldOptions, useTextField } from './useTextField'

export type TextAreaProps = Omit<NativeFieldProps, 'ref' | 'multiline'> &
  TextFieldOptions &
  FieldLook & {
    ref?: Ref<FieldHandle>
    /** Shows the number of characters left, if there is a `maxLength`. */
    showMaxLengthCounters?: boolean
    styleTextCount?: StyleProp<TextStyle>
    /** The box grows with its text. */
    isDynamicHeight?: boolean
  }

/** A multi-line field that shows the number of characters left inside its box. */
export const TextArea = memo(function TextArea(props: TextAreaProps) {
  const { options, look, rest: own } = sortFieldProps(props)
  const {
    showMaxLengthCounters = true,
    styleTextCount = styles.counter,
    isDynamicHeight = false,
    ...rest
  } = own
  const { label, error } = look
  const field = useTextField(options)
  const hasCounter = Boolean(rest.maxLength && showMaxLengthCounters)
  return (
    <FieldFrame
      {...look}
      labelLook={labelLook}
      hasLabelRow={Boolean(label) || hasCounter}
      boxStyle={[styles.box, isDynamicHeight ? styles.growing : styles.fixed]}
    >
      <View style={styles.column}>
        <NativeField
          accessibilityLabel={typeof label === 'string' ? translate(keyOrText(label)) : undefined}
          aria-invalid={Boolean(error)}
          {...rest}
          field={field}
          multiline
          isGrowing={isDynamicHeight}
        />
        {hasCounter ? (
          <BaseText style={styleTextCount}>{String(rest.maxLength! - field.text.length)}</BaseText>
        ) : null}
      </View>
    </FieldFrame>
  )
})

const styles = StyleSheet.create({
  label: {
    color: Colors.black_03,
    fontFamily: FontFamily.medium,
    fontSize: FontSize.MS,
    lineHeight: FontSize.XL,
  },
  box: { paddingTop: 5, paddingBottom: 10 },
  fixed: { height: 100 },
  growing: { minHeight: 100 },
  column: { flex: 1, alignSelf: 'stretch' },
  counter: { color: Colors.grey_05, textAlign: 'right' },
})

const labelLook = { variant: 'subtitle2', fontStyle: 'medium', style: styles.label } as const
