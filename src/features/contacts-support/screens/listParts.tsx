import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing, TAB_BAR_REACH } from '@/design-system/theme/tokens'

/** Of lists above the tab bar. The empty view reaches the bar by itself. */
export const listStyles = StyleSheet.create({
  reach: { paddingBottom: TAB_BAR_REACH },
  rows: { paddingBottom: TAB_BAR_REACH, backgroundColor: Colors.white_01 },
  line: { borderBottomWidth: 0.5, borderBottomColor: Colors.grey_10 },
  row: { paddingHorizontal: Spacing.L },
  skeleton: { padding: Spacing.L, backgroundColor: Colors.white_01 },
})

/** A border is drawn wherever it falls; a box this thin gets lost between two pixels. */
export const RowLine = () => <View style={listStyles.line} />

/** In place of people or services. */
export const rowSkeleton = (
  <Skeleton.List
    amount={10}
    template={<Skeleton.Overview isRoundedImage imageSize={40} descSeparatorSize="tiny" />}
    containerStyle={listStyles.skeleton}
  />
)
