import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'

/** Styles that the widgets of the home screen share. */
export const widgetStyles = StyleSheet.create({
  /** Tiles and cards side by side. */
  row: { flexDirection: 'row', gap: Spacing.XS, paddingHorizontal: Spacing.L },
  header: { paddingHorizontal: Spacing.L, marginBottom: Spacing.M },
})
