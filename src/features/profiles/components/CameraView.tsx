import type { StyleProp, ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CameraIcon } from '@/design-system/icons/CameraIcon'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

type Props = { onPress: () => void; accessibilityLabel?: string; style?: StyleProp<ViewStyle> }

/** The button in a picture's corner that changes the picture. */
export const CameraView = ({ onPress, accessibilityLabel, style }: Props) => (
  <Touchable
    hitSlop={4}
    accessibilityLabel={accessibilityLabel}
    style={[styles.button, style]}
    onPress={onPress}
  >
    <CameraIcon width={18} height={18} color={Colors.black_03} />
  </Touchable>
)

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 6,
    bottom: 6,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white_04,
  },
})
