import { memo, type ReactNode } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { SEPARATOR_SIZE } from '@/foundation/constants/AppConstants'

export type SkeletonListProps = {
  amount: number
  /** Rendered `amount` times. */
  template: ReactNode
  horizontal?: boolean
  /** The gap after every copy but the last. */
  separatorSize?: keyof typeof SEPARATOR_SIZE
  /** A line after every copy but the last. */
  hasItemBorder?: boolean
  borderWidth?: number
  paddingHorizontal?: number
  containerStyle?: StyleProp<ViewStyle>
  itemContainerStyle?: StyleProp<ViewStyle>
}

export const SkeletonList = memo(function SkeletonList({
  amount,
  template,
  horizontal = false,
  separatorSize = 'large',
  hasItemBorder = false,
  borderWidth = 0.5,
  paddingHorizontal,
  containerStyle,
  itemContainerStyle,
}: SkeletonListProps) {
  const gap = SEPARATOR_SIZE[separatorSize]
  const line = hasItemBorder ? borderWidth : 0
  const between = horizontal
    ? { marginRight: gap, borderRightWidth: line }
    : { marginBottom: gap, borderBottomWidth: line }
  return (
    <View style={[horizontal && styles.row, { paddingHorizontal }, containerStyle]}>
      {Array.from({ length: amount }, (_, index) => (
        <View key={index} style={[styles.copy, index < amount - 1 && between, itemContainerStyle]}>
          {template}
        </View>
      ))}
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  copy: { borderColor: Colors.grey_10 },
})
