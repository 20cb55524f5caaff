import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

/** The `hitSlop` of the round buttons in the composer. */
export const reach = 5

export const composerStyles = StyleSheet.create({
  round: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: Colors.grey_15,
  },
})
