import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

/** The divider between the sections of the document screen. */
export const blockStyles = StyleSheet.create({
  band: { height: Spacing.XS, backgroundColor: Colors.white_04 },
})
