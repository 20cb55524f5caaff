import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing, TAB_BAR_REACH } from '@/design-system/theme/tokens'

/**
 * Styles of lists above the tab bar, whose large button overlaps their end. `reach` and `rows` leave room for
 * the button. Do not use them for a list without rows: its empty view has to extend down to the tab bar.
 */
export const listStyles = StyleSheet.create({
  reach: { paddingBottom: TAB_BAR_REACH },
  rows: { paddingBottom: TAB_BAR_REACH, backgroundColor: Colors.white_01 },
  line: { borderBottomWidth: 0.5, borderBottomColor: Colors.grey_10 },
  row: { paddingHorizontal: Spacing.L },
  skeleton: { padding: Spacing.L, backgroundColor: Colors.white_01 },
})

/** Uses a border, because a view with a height of half a point can disappear when it is rounded to pixels. */
export const RowLine = () => <View style={listStyles.line} />

/** Placeholder for a list of people or services while it loads. */
export const rowSkeleton = (
  <Skeleton.List
    amount={10}
    template={<Skeleton.Overview isRoundedImage imageSize={40} descSeparatorSize="tiny" />}
    containerStyle={listStyles.skeleton}
  />
)
