import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

/** The band between the parts of a document page. */
export const blockStyles = StyleSheet.create({
  band: { height: Spacing.XS, backgroundColor: Colors.white_04 },
})
