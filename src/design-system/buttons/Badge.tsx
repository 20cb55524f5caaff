import { memo } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { formatCount } from './formatCount'

export type BadgeProps = {
  count: number | string
  /** Digits shown at most: with 2, the number 100 shows as "99+". */
  countFormatterLimit?: number
  backgroundColor?: string
  size?: number
  containerStyle?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** The count bubble. */
export const Badge = memo(function Badge({
  count,
  countFormatterLimit,
  backgroundColor = Colors.red_02,
  size = 20,
  containerStyle,
  labelStyle,
}: BadgeProps) {
  const box: ViewStyle = {
    backgroundColor,
    borderRadius: size,
    minWidth: size,
    minHeight: size,
    paddingHorizontal: Math.min(size * 0.35, 6),
  }
  return (
    <View style={[styles.box, box, containerStyle]}>
      <BaseText
        variant="body1"
        fontStyle="semi-bold"
        textColor={Colors.white_01}
        style={[styles.label, labelStyle]}
      >
        {formatCount(count, countFormatterLimit)}
      </BaseText>
    </View>
  )
})

const styles = StyleSheet.create({
  box: { justifyContent: 'center', alignSelf: 'flex-start' },
  label: { textAlign: 'center' },
})
