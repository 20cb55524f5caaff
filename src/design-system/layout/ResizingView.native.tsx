import Animated, { CurvedTransition } from 'react-native-reanimated'
import type { ResizingView as ResizingViewType } from './resizing'

export const ResizingView: ResizingViewType = ({ children }) => (
  <Animated.View layout={CurvedTransition}>{children}</Animated.View>
)
