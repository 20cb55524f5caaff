import Animated from 'react-native-reanimated'

export const TransitionView = Animated.View
