import type { TextStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontFamily, variantStyle } from '@/design-system/theme/tokens'

export type TextVariant = keyof typeof variantStyle
export type TextStatus = 'error' | 'success' | 'info' | 'warning' | 'normal'
export type TextFontStyle = 'bold' | 'semi-bold' | 'medium' | 'regular'

const statusColor: Record<string, string> = {
  error: Colors.red_01,
  success: Colors.green_02,
  info: Colors.grey_05,
  warning: Colors.orange_06,
}

const faces: Record<string, TextStyle> = {
  bold: { fontFamily: FontFamily.bold, fontWeight: '700' },
  'semi-bold': { fontFamily: FontFamily.semiBold, fontWeight: '600' },
  medium: { fontFamily: FontFamily.medium, fontWeight: '500' },
}
const regular: TextStyle = { fontFamily: FontFamily.regular }

const known = new Map<string, TextStyle>()

/** Returns the style of a text. Cached, so that thousands of texts share a few style objects. */
export function textStyle(
  variant: TextVariant,
  fontStyle: TextFontStyle,
  status: TextStatus,
  textColor?: string | null,
): TextStyle {
  const color = textColor ?? statusColor[status] ?? Colors.black_03
  const id = `${variant}/${fontStyle}/${color}`
  let style = known.get(id)
  if (!style) {
    const look = { color, ...variantStyle[variant], ...(faces[fontStyle] ?? regular) }
    style = StyleSheet.create({ look }).look
    known.set(id, style)
  }
  return style
}
