import { memo, type ReactNode, type Ref } from 'react'
import isEqual from 'react-fast-compare'
import { Platform } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CloseFilledIcon } from '@/design-system/icons/CloseFilledIcon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { keyOrText } from '@/i18n/textKeys'
import { FieldFrame, type FieldLook } from './FieldFrame'
import { keepsFocus } from './keepsFocus'
import { NativeField, type NativeFieldProps } from './NativeField'
import { sortFieldProps } from './sortFieldProps'
import { type FieldHandle, type TextFieldOptions, useTextField } from './useTextField'

export type TextInputProps = Omit<NativeFieldProps, 'ref'> &
  TextFieldOptions &
  FieldLook & {
    ref?: Ref<FieldHandle>
    /** Shows the number of characters used, if there is a `maxLength`. */
    showMaxLengthCounters?: boolean
    showBtnClearText?: boolean
    /** Called when the clear button has emptied the field. `onChangeText` is not called then. */
    onClearText?: () => void
    prefix?: ReactNode
    /** Takes the place of the clear button. */
    suffix?: ReactNode
    /** A field of several lines. */
    areaText?: boolean
    /** The box grows with its text. */
    isDynamicHeight?: boolean
  }

const labelLook = { variant: 'subtitle2', fontStyle: 'semi-bold' } as const

/** The text field of forms and search boxes. It keeps its text in its own state. */
export const TextInput = memo(function TextInput(props: TextInputProps) {
  const { options, look, rest: own } = sortFieldProps(props)
  const {
    showMaxLengthCounters = true,
    showBtnClearText = true,
    onClearText,
    prefix,
    suffix,
    areaText = false,
    isDynamicHeight = false,
    multiline = areaText,
    ...rest
  } = own
  const { label, error } = look
  const field = useTextField(options)
  const hasCounter = Boolean(rest.maxLength && showMaxLengthCounters)
  const isClearable = showBtnClearText && !areaText && field.text !== ''
  const isGrowing = isDynamicHeight && !areaText

  const clear = () => {
    field.replace('')
    onClearText?.()
  }
  return (
    <FieldFrame
      {...look}
      labelLook={labelLook}
      hasLabelRow={Boolean(label) || hasCounter}
      counter={hasCounter ? `${field.text.length}/${rest.maxLength}` : undefined}
      boxStyle={areaText ? styles.area : isGrowing ? styles.growing : styles.line}
    >
      {prefix ? (
        <>
          {prefix}
          <SizedBox width={10} />
        </>
      ) : null}
      <NativeField
        accessibilityLabel={typeof label === 'string' ? translate(keyOrText(label)) : undefined}
        aria-invalid={Boolean(error)}
        {...rest}
        field={field}
        multiline={multiline}
        isGrowing={isGrowing}
      />
      {suffix || isClearable ? <SizedBox width={10} /> : null}
      {suffix ||
        (isClearable ? (
          <Touchable
            {...keepsFocus}
            // In a browser, Tab skips this button. On Android, screen readers need it to be focusable.
            focusable={Platform.OS !== 'web'}
            hitSlop={11}
            accessibilityLabel={translate('general.delete')}
            onPress={clear}
          >
            <CloseFilledIcon />
          </Touchable>
        ) : null)}
    </FieldFrame>
  )
}, isEqual)

const styles = StyleSheet.create({
  line: { height: 40 },
  growing: { minHeight: 40 },
  area: { height: 100, borderRadius: 8, paddingTop: 5, paddingBottom: 10 },
})
