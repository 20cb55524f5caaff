import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { CheckFilledIcon } from '@/design-system/icons/CheckFilledIcon'
import { BaseText, type TextVariant } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { ChoiceTarget } from './ChoiceTarget'

export type RadioButtonProps = {
  selected?: boolean
  /** A chosen row shows a check in place of a dot. */
  isMultiSelect?: boolean
  title?: string
  titleVariant?: TextVariant
  desc?: string
  radioSize?: number
  /** The company's colour when not given. */
  selectedColor?: string
  unSelectedColor?: string
  containerStyle?: StyleProp<ViewStyle>
  onPress?: () => void
}

const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })

/** A row of a selection list: title and description on the left, radio button on the right. */
export const RadioButton = memo(function RadioButton(props: RadioButtonProps) {
  const { selected = false, isMultiSelect = false, radioSize = Spacing.XL, onPress } = props
  const { primary } = useTheme()
  // Without a title and `onPress` it is hidden from screen readers, because the row around it announces the
  // choice.
  const isMark = !props.title && !onPress
  const borderColor = selected ? (props.selectedColor ?? primary) : (props.unSelectedColor ?? Colors.grey_10)
  const parts = (
    <>
      <View style={styles.texts}>
        {props.title ? <BaseText variant={props.titleVariant ?? 'subtitle2'}>{props.title}</BaseText> : null}
        {props.desc ? (
          <BaseText textColor={Colors.grey_04} style={styles.desc}>
            {props.desc}
          </BaseText>
        ) : null}
      </View>
      <View
        style={[
          styles.ring,
          circle(radioSize),
          { borderColor, borderWidth: selected && isMultiSelect ? 0 : 1 },
        ]}
      >
        {selected && isMultiSelect ? <CheckFilledIcon color={primary} /> : null}
        {selected && !isMultiSelect ? (
          <View style={[circle(radioSize * 0.6), { backgroundColor: primary }]} />
        ) : null}
      </View>
    </>
  )
  const style = [styles.row, props.containerStyle]
  if (isMark) {
    return (
      <View aria-hidden style={style}>
        {parts}
      </View>
    )
  }
  return (
    <ChoiceTarget
      kind={isMultiSelect ? 'checkbox' : 'radio'}
      isOn={selected}
      disabled={!onPress}
      onPress={onPress}
      style={style}
    >
      {parts}
    </ChoiceTarget>
  )
}, isEqual)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.L },
  texts: { flex: 1 },
  desc: { marginTop: Spacing.XXS },
  ring: { alignItems: 'center', justifyContent: 'center' },
})
