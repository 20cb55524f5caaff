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
  /** Something beside the fields is missing. */
  isBlocked?: boolean
  /** The button waits for a valid form; else only for the errors that show. */
  needsValid?: boolean
  onSubmit: () => unknown
  /** The keyboard covers the field by this much. */
  onAvoidInputOffset?: (offset: number) => void
  /** Before the button. */
  children?: ReactNode
}

/** What sends a form, at the bottom of its screen and above the keyboard. */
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
