import { type Control, useController } from 'react-hook-form'
import { TextInput, type TextInputProps } from '@/design-system/inputs/TextInput'
import { translate } from '@/design-system/text/translate'
import { Radius } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import type { DecisionValues } from './useDecision'

type Props = Pick<TextInputProps, 'label' | 'maxLength'> & {
  control: Control<DecisionValues>
  /** Called for the keyboard's send key. Without it, that key adds a line. */
  onSubmit?: () => unknown
}

/** The note that is sent with the action. */
export function NoteField({ control, onSubmit, ...look }: Props) {
  const { field } = useController({ control, name: 'notes' })
  useLanguage()
  const placeholder = translate('expense.placeholderActionForm')
  return (
    <TextInput
      {...look}
      {...(onSubmit && {
        returnKeyType: 'send',
        submitBehavior: 'submit',
        // In a browser, only this older name of `submitBehavior` works.
        blurOnSubmit: true,
        onSubmitEditing: onSubmit,
      })}
      areaText
      borderRadius={Radius.S}
      initValue={field.value}
      placeholder={placeholder}
      accessibilityLabel={placeholder}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
    />
  )
}
