import { type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { EditPencilOutline } from '@/design-system/icons/EditPencilOutline'
import { TextInput, type TextInputProps } from '@/design-system/inputs/TextInput'
import { useRefTextInput } from '@/design-system/inputs/useRefTextInput'
import type { FieldHandle } from '@/design-system/inputs/useTextField'
import { translate } from '@/design-system/text/translate'
import { useTheme } from '@/design-system/theme/styles'
import { Colors, Radius } from '@/design-system/theme/tokens'

type Props = Pick<
  TextInputProps,
  | 'accessibilityLabel'
  | 'areaText'
  | 'autoCapitalize'
  | 'blurOnSubmit'
  | 'keyboardType'
  | 'maxLength'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'submitBehavior'
> & {
  ref?: Ref<FieldHandle>
  /** The stored answer. The field also shows changes made elsewhere. */
  value: string
  onChange: (text: string) => void
  /**
   * `clean` turns the typed text into the stored answer, `show` turns the stored answer into the displayed
   * text.
   */
  clean?: (typed: string) => string
  show?: (kept: string) => string
  hasPencil?: boolean
}

const asItIs = (text: string) => text

/** A text field for an answer in the user's own words. */
export function AnswerField(props: Props) {
  const { ref, value, onChange, clean = asItIs, show = asItIs, hasPencil, onBlur, ...rest } = props
  const { primary } = useTheme()
  const [isFocused, setIsFocused] = useState(false)
  const field = useRefTextInput()
  useImperativeHandle(ref, () => field.current as FieldHandle, [field])

  const shown = show(value)
  const told = useRef(value)
  // Applies only changes made elsewhere: the user may have typed on since the last `onChange`.
  useLayoutEffect(() => {
    if (value === told.current) return
    told.current = value
    field.current?.setText(shown)
  }, [field, value, shown])

  const type = (typed: string) => {
    const kept = clean(typed)
    if (show(kept) !== typed) field.current?.setText(show(kept))
    told.current = kept
    onChange(kept)
  }
  const clear = () => {
    told.current = ''
    onChange('')
  }
  return (
    <TextInput
      {...rest}
      ref={field}
      value={shown}
      placeholder={translate('copilot.type_your_answer')}
      prefix={
        hasPencil ? (
          <EditPencilOutline width={16} height={16} color={isFocused ? primary : Colors.grey_05} />
        ) : undefined
      }
      showMaxLengthCounters={false}
      borderRadius={Radius.S}
      borderWidth={1.5}
      styleWrapper={isFocused && { borderColor: primary }}
      onChangeText={type}
      onClearText={clear}
      onFocus={() => setIsFocused(true)}
      onBlur={() => {
        setIsFocused(false)
        onBlur?.()
      }}
    />
  )
}
