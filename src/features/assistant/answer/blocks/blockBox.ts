import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'

const outline = { borderWidth: 1, borderColor: AppTheme.neutral_4, borderRadius: Radius.S }

/** The outline that the framed blocks of an answer share. */
export const blockBox = { ...outline, marginTop: Spacing.XS, overflow: 'hidden' } as const

export const suggestionBox = { ...outline, paddingVertical: Spacing.S, paddingHorizontal: Spacing.L }
