import { useLayoutEffect, useRef } from 'react'
import { type FieldPath, type FieldValues, type UseControllerProps, useController } from 'react-hook-form'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { ErrorTextInputIcon } from '@/design-system/icons/ErrorTextInputIcon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { keyOrText } from '@/i18n/textKeys'
import { FormInput, type FormInputProps } from './FormInput'
import type { FieldHandle } from './useTextField'

type Props<Values extends FieldValues, Name extends FieldPath<Values>> = UseControllerProps<Values, Name> &
  Omit<
    FormInputProps,
    'ref' | 'initValue' | 'error' | 'suffix' | 'onChangeText' | 'onClearText' | 'onBlur'
  > & {
    /** Cleans up the text when the field loses focus. */
    tidy?: (text: string) => string
  }

/**
 * A titled text field for react-hook-form. Typing re-renders only this field. Error messages in `rules` are
 * translation keys or ready text.
 */
export function FormTextField<Values extends FieldValues, Name extends FieldPath<Values>>(
  props: Props<Values, Name>,
) {
  const { control, name, rules, shouldUnregister, defaultValue, disabled, tidy, ...look } = props
  const { field, fieldState } = useController({
    control,
    name,
    rules,
    shouldUnregister,
    defaultValue,
    disabled,
  })
  const value: string = field.value ?? ''
  const input = useRef<FieldHandle>(null)
  const typed = useRef(value)
  const change = (text: string) => {
    typed.current = text
    field.onChange(text)
  }

  // The input keeps its own text. A value that the form has set, and the user has not typed, must therefore
  // be written to the input.
  useLayoutEffect(() => {
    if (value === typed.current) return
    typed.current = value
    input.current?.setText(value)
  }, [value])

  const leave = () => {
    field.onBlur()
    const tidied = tidy?.(typed.current) ?? typed.current
    if (tidied !== typed.current) field.onChange(tidied)
  }
  const { error } = fieldState
  return (
    <FormInput
      {...look}
      ref={input}
      initValue={value}
      error={error && translate(keyOrText(error.message || 'work.invalidData'))}
      styleWrapper={[look.styleWrapper, error && styles.wrong]}
      suffix={
        error && !look.isAreaTex ? (
          <>
            <SizedBox width={Spacing.XS} />
            <ErrorTextInputIcon />
          </>
        ) : undefined
      }
      onChangeText={change}
      onClearText={() => change('')}
      onBlur={leave}
    />
  )
}

const styles = StyleSheet.create({ wrong: { borderColor: Colors.error } })
