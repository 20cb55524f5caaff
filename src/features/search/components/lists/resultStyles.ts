/*
 * Sets the background of result lists, and the background and gap of placeholders.
 */
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

export const resultStyles = StyleSheet.create({
  list: { backgroundColor: Colors.white_01 },
  placeholders: { gap: 8, backgroundColor: Colors.white_04 },
})
