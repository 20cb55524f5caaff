import { View } from 'react-native'
import { RequiredStar } from '@/design-system/inputs/RequiredStar'
import { TextInput } from '@/design-system/inputs/TextInput'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'

export type SheetFieldLook = {
  /** With a red star when the field is required. */
  label?: TextKey
  placeholder: TextKey
  maxLength: number
  isRequired?: boolean
  /** Makes the field multi-line, with this minimum height. It grows to twice the height. */
  height?: number
  /** Shows a character counter below the field. */
  isCounted?: boolean
}

type Props = SheetFieldLook & {
  /** What a screen reader calls the field. */
  name: TextKey
  text: string
  isHighlighted: boolean
  onChangeText: (text: string) => void
  onFocus: () => void
  onBlur: () => void
}

export function SheetField(props: Props) {
  const { name, text, label, placeholder, maxLength, isRequired, height, isCounted } = props
  const { primary } = useTheme()
  const area = height
    ? { minHeight: responsiveHeight(height), maxHeight: responsiveHeight(height * 2) }
    : undefined
  return (
    <View>
      <TextInput
        initValue={text}
        maxLength={maxLength}
        showMaxLengthCounters={false}
        showBtnClearText={false}
        multiline={!!height}
        isDynamicHeight={!!height}
        borderRadius={Radius.S}
        placeholder={translate(placeholder)}
        accessibilityLabel={translate(name)}
        styleWrapper={[area, props.isHighlighted && { borderColor: primary }]}
        label={
          label ? (
            <BaseText variant="subtitle2" fontStyle="medium">
              {`${translate(label)} `}
              {isRequired ? <RequiredStar /> : null}
            </BaseText>
          ) : undefined
        }
        onChangeText={props.onChangeText}
        onFocus={props.onFocus}
        onBlur={props.onBlur}
      />
      {isCounted ? (
        <BaseText
          textColor={text.length >= maxLength ? Colors.error : Colors.grey_05}
          style={styles.count}
        >{`${text.length}/${maxLength}`}</BaseText>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ count: { marginTop: Spacing.XXS, textAlign: 'right' } })
