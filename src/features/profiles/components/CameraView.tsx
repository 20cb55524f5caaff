import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CameraIcon } from '@/design-system/icons/CameraIcon'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

type Props = {
  onPress: () => void
  /** The picture is being uploaded or removed. */
  isBusy?: boolean
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

/** The button in a picture's corner that changes the picture. */
export const CameraView = ({ onPress, isBusy, accessibilityLabel, style }: Props) => (
  <Touchable
    hitSlop={4}
    disabled={isBusy}
    aria-busy={isBusy}
    accessibilityLabel={accessibilityLabel}
    style={[styles.button, style]}
    onPress={onPress}
  >
    {isBusy ? (
      <ActivityIndicator size={18} color={Colors.black_03} />
    ) : (
      <CameraIcon width={18} height={18} color={Colors.black_03} />
    )}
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
