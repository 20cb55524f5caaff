import type { BaseButtonProps } from '@/design-system/buttons/BaseButton'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme } from '@/design-system/theme/tokens'

/** The grey button for secondary actions such as Cancel. */
export const SecondaryButton = (props: BaseButtonProps) => (
  <Button {...props} style={styles.button} labelStyle={styles.label} />
)

const styles = StyleSheet.create({
  button: { backgroundColor: AppTheme.conditional_background_1 },
  label: { color: AppTheme.character_primary },
})
