import { type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors } from '@/design-system/theme/tokens'

type Props = { style?: StyleProp<ViewStyle>; animatedIndex: SharedValue<number> }

/** Handle of a sheet with snap points. At the third one the sheet fills the screen and has square corners. */
export function CustomHandleSheet({ style, animatedIndex }: Props) {
  const corners = useAnimatedStyle(() => {
    const radius = interpolate(animatedIndex.value, [1, 2], [20, 0], Extrapolation.CLAMP)
    return { borderTopLeftRadius: radius, borderTopRightRadius: radius }
  })
  return (
    <Animated.View style={[strip, corners, style]}>
      <View style={styles.bar} />
    </Animated.View>
  )
}

const strip = {
  alignItems: 'center',
  paddingVertical: 14,
  backgroundColor: Colors.white_01,
  borderBottomWidth: 1,
  borderBottomColor: Colors.white_01,
} as const

const styles = StyleSheet.create({
  bar: { width: 48, height: 5, borderRadius: 2, backgroundColor: AppTheme.neutral_5 },
})
