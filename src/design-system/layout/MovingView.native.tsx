import Animated, { CurvedTransition } from 'react-native-reanimated'
import { type MovingView as MovingViewType, withinParent } from './moving'

export const MovingView: MovingViewType = ({ children }) => (
  <Animated.View layout={CurvedTransition} style={withinParent}>
    {children}
  </Animated.View>
)
