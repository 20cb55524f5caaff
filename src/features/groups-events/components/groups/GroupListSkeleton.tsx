import type { StyleProp, ViewStyle } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

/** Placeholder for a list of groups while it loads. */
export const GroupListSkeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Skeleton.List
    amount={20}
    template={<Skeleton.Overview isRoundedImage imageSize={40} descSeparatorSize="tiny" />}
    containerStyle={[styles.frame, style]}
  />
)

const styles = StyleSheet.create({
  frame: { paddingVertical: Spacing.L, backgroundColor: Colors.white_01 },
})
