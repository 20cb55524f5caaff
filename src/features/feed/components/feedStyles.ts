import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'

/** What the pieces of the post card share. */
export const feedStyles = StyleSheet.create((theme) => ({
  card: { paddingTop: Spacing.L, backgroundColor: Colors.white_01 },
  /** Text and attachments between the sides of the screen. */
  inset: { marginHorizontal: Spacing.L, marginVertical: Spacing.XS },
  /** Pictures, which take the whole width. */
  band: { marginVertical: Spacing.XS },
  message: { fontSize: FontSize.MS },
  role: {
    marginRight: Spacing.XXS,
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderRadius: Radius.XS,
    backgroundColor: theme.primary_2,
  },
  roleText: { color: theme.primary },
}))
