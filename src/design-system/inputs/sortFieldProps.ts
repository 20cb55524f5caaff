import type { FieldLook } from './FieldFrame'
import type { TextFieldOptions } from './useTextField'

/** The properties of a field by who takes them: its text, its frame, and the field itself. */
export function sortFieldProps<Props extends TextFieldOptions & FieldLook>(props: Props) {
  const { ref, value, initValue, onChangeText, debounceDuration, ...others } = props
  const { label, error, backgroundColor, borderRadius, borderWidth, styleWrapper, ...rest } = others
  return {
    options: { ref, value, initValue, onChangeText, debounceDuration },
    look: { label, error, backgroundColor, borderRadius, borderWidth, styleWrapper },
    rest,
  }
}
