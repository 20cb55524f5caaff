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
    /** Cleans up the text for the form. The field itself shows the result when it loses focus. */
    tidy?: (text: string) => string
  }

const unchanged = (text: string) => text

/**
 * A titled text field for react-hook-form. Typing re-renders only this field. Error messages in `rules` are
 * translation keys or ready text.
 */
export function FormTextField<Values extends FieldValues, Name extends FieldPath<Values>>(
  props: Props<Values, Name>,
) {
  const { control, name, rules, shouldUnregister, defaultValue, disabled, tidy = unchanged, ...look } = props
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
    // On phones, pressing Submit does not blur the field, so the form needs the tidied text before that. If
    // nothing would remain, it gets the text as typed, which is invalid rather than missing.
    typed.current = tidy(text) || text
    field.onChange(typed.current)
  }

  // The input keeps its own text. A value that the form has set, and the user has not typed, must therefore
  // be written to the input.
  useLayoutEffect(() => {
    if (value === typed.current) return
    typed.current = value
    input.current?.setText(value)
  }, [value])

  const leave = () => {
    // The input calls `onChangeText` with a delay, so the form may not have the last characters yet.
    const text = input.current?.getText() ?? typed.current
    const tidied = tidy(text)
    if (tidied !== text) input.current?.setText(tidied)
    if (tidied !== typed.current) change(tidied)
    field.onBlur()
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
