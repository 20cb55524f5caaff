import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

export const revealStyles = StyleSheet.create({
  container: { backgroundColor: Colors.background, overflow: 'hidden' },
  cover: { ...absoluteFill, backgroundColor: Colors.background, pointerEvents: 'none' },
})
