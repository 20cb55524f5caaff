import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing, TAB_BAR_REACH } from '@/design-system/theme/tokens'

/** Of lists above the tab bar. The empty view reaches the bar by itself. */
export const listStyles = StyleSheet.create({
  reach: { paddingBottom: TAB_BAR_REACH },
  skeleton: { paddingHorizontal: Spacing.L, paddingTop: Spacing.L, backgroundColor: Colors.white_01 },
  row: { paddingHorizontal: Spacing.L, backgroundColor: Colors.white_01 },
})
