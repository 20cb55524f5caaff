import type { ReactNode } from 'react'
import { type Control, type FieldValues, useFormState } from 'react-hook-form'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { TextKey } from '@/i18n/textKeys'
import { KeyboardTrackingView } from '../sheets/KeyboardTrackingView'

type Props<Values extends FieldValues> = {
  control: Control<Values, unknown, Values>
  label?: TextKey
  isSending: boolean
  /** Disables the button even if the fields are valid. */
  isBlocked?: boolean
  /** True: the button is disabled until the form is valid. False: only while the form has errors. */
  needsValid?: boolean
  onSubmit: () => unknown
  /** Called with the height by which the footer hides the focused input, so that the screen can scroll. */
  onAvoidInputOffset?: (offset: number) => void
  /** Rendered before the button. */
  children?: ReactNode
}

/** The submit button of a form, at the bottom of the screen or above the open keyboard. */
export function FormFooter<Values extends FieldValues>(props: Props<Values>) {
  const { control, label = 'supportCenter.submit', isSending, isBlocked, needsValid = true } = props
  const { isValid, errors } = useFormState({ control })
  const { bottom, keyboardExcludeInset } = useCustomInset()
  const isWrong = (needsValid && !isValid) || Object.keys(errors).length > 0
  return (
    <KeyboardTrackingView
      excludeBottomInset={keyboardExcludeInset}
      style={styles.bar}
      onAvoidInputOffset={props.onAvoidInputOffset}
    >
      <View style={[styles.buttons, { marginBottom: bottom }]}>
        {props.children}
        <Button
          multilangLabel={label}
          disabled={isWrong || isBlocked || isSending}
          isLoading={isSending}
          onPress={props.onSubmit}
        />
      </View>
    </KeyboardTrackingView>
  )
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.white_01, borderTopWidth: 1, borderTopColor: Colors.white_06 },
  buttons: { flexDirection: 'row', gap: Spacing.S, paddingHorizontal: Spacing.L, paddingTop: Spacing.S },
})
