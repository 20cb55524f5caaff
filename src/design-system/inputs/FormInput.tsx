import { type StyleProp, View, type ViewStyle } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { type MultilangOptions, translate } from '@/design-system/text/translate'
import { Radius } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { RequiredStar } from './RequiredStar'
import { TextInput, type TextInputProps } from './TextInput'

type Taken =
  | ('ref' | 'initValue' | 'maxLength' | 'keyboardType' | 'error' | 'suffix' | 'styleWrapper' | 'testID')
  | ('onChangeText' | 'onClearText' | 'onBlur' | 'showBtnClearText' | 'showMaxLengthCounters' | 'autoCorrect')

export type FormInputProps = Pick<TextInputProps, Taken> & {
  title: TextKey
  titleOptions?: MultilangOptions
  isRequired?: boolean
  /** Translation key, or ready text such as an example. */
  placeholder?: TextKey
  /** A field of several lines. */
  isAreaTex?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** A form's titled field for free text. */
export function FormInput(props: FormInputProps) {
  const { title, titleOptions, isRequired, placeholder, isAreaTex, containerStyle, ...rest } = props
  useLanguage()
  const name = translate(title, titleOptions)
  return (
    <View style={containerStyle}>
      <TextInput
        {...rest}
        areaText={isAreaTex}
        borderRadius={Radius.S}
        placeholder={placeholder && translate(placeholder)}
        accessibilityLabel={name}
        label={
          <BaseText variant="subtitle2" fontStyle="medium">
            {name}
            {isRequired ? <RequiredStar /> : null}
          </BaseText>
        }
      />
    </View>
  )
}
