import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'

export const itemStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  texts: { flex: 1 },
  // Not `padding`, because the cards of people have a `paddingVertical`, which would win over it.
  space: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.L },
  small: { color: Colors.grey_05, fontSize: FontSize.M, lineHeight: 16 },
})

/** The avatar size of people, services and departments. */
export const avatarSizeOf = (isResult: boolean) => (isResult ? 56 : 40)
