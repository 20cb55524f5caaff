import { type Control, useController } from 'react-hook-form'
import { TextInput, type TextInputProps } from '@/design-system/inputs/TextInput'
import { translate } from '@/design-system/text/translate'
import { Radius } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import type { DecisionValues } from './useDecision'

type Props = Pick<TextInputProps, 'label' | 'maxLength'> & {
  control: Control<DecisionValues>
  /** The keyboard sends the form. */
  onSubmit?: () => unknown
}

/** What the person wants to say with a decision. */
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
        // Browsers know the older name alone.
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
