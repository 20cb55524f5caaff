import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'

/** The styles that the components of a post share. */
export const feedStyles = StyleSheet.create({
  card: { paddingTop: Spacing.L, backgroundColor: Colors.white_01 },
  /** For text and attachments, with margins at the sides. */
  inset: { marginHorizontal: Spacing.L, marginVertical: Spacing.XS },
  /** For pictures and file lists, over the whole width. */
  band: { marginVertical: Spacing.XS },
  message: { fontSize: FontSize.MS },
  role: {
    marginRight: Spacing.XXS,
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderRadius: Radius.XS,
  },
})
