import { type Control, useController } from 'react-hook-form'
import { TextInput, type TextInputProps } from '@/design-system/inputs/TextInput'
import { translate } from '@/design-system/text/translate'
import { Radius } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import { device } from '@/platform/device'
import type { DecisionValues } from './useDecision'

type Props = Pick<TextInputProps, 'label' | 'maxLength'> & {
  control: Control<DecisionValues>
  /** Called for the send key of a phone's keyboard. In a browser, Enter always adds a line. */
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
      {...(device.os !== 'web' &&
        onSubmit && { returnKeyType: 'send', submitBehavior: 'submit', onSubmitEditing: onSubmit })}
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
