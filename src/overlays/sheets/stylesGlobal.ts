import { Platform } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'

const bottomSpace = (inset: number) =>
  Platform.select({ ios: Math.min(inset, 20) + 10, default: Math.max(inset, 10) + 10 })

/** The bottom space of sheet and form footers. */
export const stylesGlobal = StyleSheet.create((_theme, { insets }) => ({
  paddingBottomWithInset: { paddingBottom: bottomSpace(insets.bottom) },
}))
