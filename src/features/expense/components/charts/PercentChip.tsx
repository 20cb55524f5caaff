import type { Ref } from 'react'
import { type LayoutChangeEvent, View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'

type Props = { ref?: Ref<View>; percent: number; onLayout?: (event: LayoutChangeEvent) => void }

/** The bubble with a share in percent. */
export const PercentChip = ({ ref, percent, onLayout }: Props) => (
  <View ref={ref} style={styles.chip} onLayout={onLayout}>
    <BaseText style={styles.text}>{`${percent}%`}</BaseText>
  </View>
)

export const CHIP_OPACITY = 0.7

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderRadius: Radius.L,
    backgroundColor: `rgba(0, 0, 0, ${CHIP_OPACITY})`,
  },
  text: { color: AppTheme.character_white },
})
