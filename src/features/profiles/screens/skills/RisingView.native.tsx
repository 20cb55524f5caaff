import Animated, { FadeInDown, FadeOutUp } from 'react-native-reanimated'
import type { RisingView as RisingViewType } from './rising'

// `FadeInDown` starts below the row's place, so the row moves up.
const entering = FadeInDown.duration(200)
const exiting = FadeOutUp.duration(200)

export const RisingView: RisingViewType = ({ children }) => (
  <Animated.View entering={entering} exiting={exiting}>
    {children}
  </Animated.View>
)
