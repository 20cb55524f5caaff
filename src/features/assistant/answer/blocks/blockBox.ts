import { type AppThemeType, Radius, Spacing } from '@/design-system/theme/tokens'

const outline = (theme: AppThemeType) => ({
  borderWidth: 1,
  borderColor: theme.neutral_4,
  borderRadius: Radius.S,
})

/** The outline that the framed blocks of an answer share. */
export const blockBox = (theme: AppThemeType) => ({
  ...outline(theme),
  marginTop: Spacing.XS,
  overflow: 'hidden' as const,
})

export const suggestionBox = (theme: AppThemeType) => ({
  ...outline(theme),
  paddingVertical: Spacing.S,
  paddingHorizontal: Spacing.L,
})
