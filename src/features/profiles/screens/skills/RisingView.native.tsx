import Animated, { FadeInDown, FadeOutUp } from 'react-native-reanimated'
import type { RisingView as RisingViewType } from './rising'

// "Down" names where a row comes from.
const entering = FadeInDown.duration(200)
const exiting = FadeOutUp.duration(200)

export const RisingView: RisingViewType = ({ children }) => (
  <Animated.View entering={entering} exiting={exiting}>
    {children}
  </Animated.View>
)
