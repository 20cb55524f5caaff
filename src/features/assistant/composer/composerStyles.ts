import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

/** How far around its round buttons a press still counts. */
export const reach = 5

export const composerStyles = StyleSheet.create((theme) => ({
  round: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: Colors.grey_15,
  },
  filled: { backgroundColor: theme.primary },
}))
