import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing, TAB_BAR_REACH } from '@/design-system/theme/tokens'

/** Of lists above the tab bar. The empty view reaches the bar by itself. */
export const listStyles = StyleSheet.create({
  reach: { paddingBottom: TAB_BAR_REACH },
  row: { paddingHorizontal: Spacing.L, backgroundColor: Colors.white_01 },
})

/** After `listOf`: a first page that could not be had leaves the general empty view, and pulling asks again. */
export const plainWhenFailed = { ListEmptyComponent: undefined }
