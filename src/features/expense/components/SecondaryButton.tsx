import type { BaseButtonProps } from '@/design-system/buttons/BaseButton'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'

/** The grey button for secondary actions such as Cancel. */
export const SecondaryButton = (props: BaseButtonProps) => (
  <Button {...props} style={styles.button} labelStyle={styles.label} />
)

const styles = StyleSheet.create((theme) => ({
  button: { backgroundColor: theme.conditional_background_1 },
  label: { color: theme.character_primary },
}))
