import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { roundButton } from './cameraStyles'

type Props = { sign: string; label: string; testID?: string; onPress: () => void }

/** A round button over the camera picture. */
export const SignButton = ({ sign, label, testID, onPress }: Props) => (
  <Touchable hitSlop={12} accessibilityLabel={label} testID={testID} style={styles.button} onPress={onPress}>
    <BaseText textColor={Colors.white_01} style={styles.sign}>
      {sign}
    </BaseText>
  </Touchable>
)

const styles = StyleSheet.create({
  button: roundButton,
  sign: { fontSize: 22, lineHeight: 28 },
})
