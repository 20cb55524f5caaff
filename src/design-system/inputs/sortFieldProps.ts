import type { FieldLook } from './FieldFrame'
import type { TextFieldOptions } from './useTextField'

/** Splits a field's props into those for `useTextField`, for `FieldFrame` and for the field itself. */
export function sortFieldProps<Props extends TextFieldOptions & FieldLook>(props: Props) {
  const { ref, value, initValue, onChangeText, debounceDuration, ...others } = props
  const { label, error, backgroundColor, borderRadius, borderWidth, styleWrapper, ...rest } = others
  return {
    options: { ref, value, initValue, onChangeText, debounceDuration },
    look: { label, error, backgroundColor, borderRadius, borderWidth, styleWrapper },
    rest,
  }
}
