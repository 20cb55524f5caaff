import Animated from 'react-native-reanimated'
import { type MovingView as MovingViewType, withinParent } from './moving'
import { wholeTransition } from './wholeTransition'

export const MovingView: MovingViewType = ({ children }) => (
  <Animated.View layout={wholeTransition} style={withinParent}>
    {children}
  </Animated.View>
)
