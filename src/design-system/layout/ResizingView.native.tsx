import Animated from 'react-native-reanimated'
import type { ResizingView as ResizingViewType } from './resizing'
import { wholeTransition } from './wholeTransition'

export const ResizingView: ResizingViewType = ({ children }) => (
  <Animated.View layout={wholeTransition}>{children}</Animated.View>
)
