import Animated, { CurvedTransition } from 'react-native-reanimated'
import type { MovingView as MovingViewType } from './moving'

export const MovingView: MovingViewType = ({ children }) => (
  <Animated.View layout={CurvedTransition}>{children}</Animated.View>
)
