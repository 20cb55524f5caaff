import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'

type Props = { isFaded?: boolean; style?: StyleProp<ViewStyle>; children: ReactNode }

/** A card with a bar in the company's colour at its left edge. */
export function AccentCard({ isFaded, style, children }: Props) {
  const { primary } = useTheme()
  return (
    <View style={[styles.card, style]}>
      <View style={[styles.bar, { backgroundColor: primary }, isFaded ? styles.faded : undefined]} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    padding: Spacing.M,
    paddingLeft: Spacing.L,
    borderRadius: Radius.S,
    backgroundColor: Colors.white_01,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.14)',
  },
  bar: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 4 },
  faded: { backgroundColor: Colors.fg_subtitle },
})
