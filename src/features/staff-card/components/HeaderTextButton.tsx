import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { FontSize, Spacing } from '@/design-system/theme/tokens'
import { stepBack } from '@/foundation/navigation/stepBack'

const reach = { top: 7, bottom: 7, right: 10 }

/** A "Cancel" button that replaces the header's back button. */
export const HeaderTextButton = ({ onPress }: { onPress: () => void }) => (
  <Button.Text
    multilangLabel="general.cancel"
    hitSlop={reach}
    labelStyle={styles.label}
    style={styles.button}
    onPress={() => stepBack(onPress)}
  />
)

const styles = StyleSheet.create({
  button: { marginLeft: Spacing.L, marginBottom: Spacing.S },
  label: { fontSize: FontSize.L },
})
