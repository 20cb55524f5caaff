import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { BaseSkeleton } from '../BaseSkeleton'
import { SkeletonList } from './SkeletonList'

const row = (
  <View>
    <BaseSkeleton width={deviceWidth * 0.2} />
    <SizedBox height={4} />
    <BaseSkeleton width={deviceWidth * 0.5} />
  </View>
)

/** Placeholder for a section with a title, labels and values. */
export const InfoSectionSke = memo(function InfoSectionSke({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.section, style]}>
      <BaseSkeleton width={deviceWidth * 0.4} height={14} />
      <SizedBox height={14} />
      <SkeletonList amount={3} hasItemBorder itemContainerStyle={styles.row} template={row} />
    </View>
  )
})

const styles = StyleSheet.create({
  section: { backgroundColor: Colors.white_01, paddingHorizontal: Spacing.L, paddingTop: Spacing.XS },
  row: { paddingBottom: Spacing.XS },
})
