import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'

/** Footer below the scrolling content. Its buttons share the width. */
export function ScreenFooter({ children }: { children: ReactNode }) {
  const { bottom } = useCustomInset()
  return <View style={[styles.footer, { paddingBottom: bottom }]}>{children}</View>
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    gap: Spacing.M,
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.L,
    borderTopWidth: 0.5,
    borderTopColor: Colors.separator,
  },
})
