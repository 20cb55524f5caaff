import { Colors, FontFamily, FontSize, Spacing } from '@/design-system/theme/tokens'
import { device } from '@/platform/device'

export const titleStyles = {
  center: {
    color: Colors.black_03,
    fontFamily: FontFamily.medium,
    fontSize: FontSize.L,
    fontWeight: device.platform === 'ios' ? '500' : '400',
    lineHeight: 20,
    marginBottom: Spacing.S,
  },
  left: {
    color: Colors.black_03,
    fontFamily: FontFamily.bold,
    fontSize: FontSize.XL,
    fontWeight: '700',
    lineHeight: 26,
    marginBottom: Spacing.S,
    marginLeft: Spacing.XS,
  },
} as const

/** The line below the header is its shadow. */
export const plainHeader = { backgroundColor: Colors.white_01 }
export const headerWithoutLine = { ...plainHeader, shadowColor: 'transparent' }
