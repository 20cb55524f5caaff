import Animated, { useAnimatedProps, withTiming } from 'react-native-reanimated'
import Svg, { Path } from 'react-native-svg'
import { SEND_ARROW, type SendArrowType } from './sendArrowDrawing'

const AnimatedPath = Animated.createAnimatedComponent(Path)

export const SendArrow: SendArrowType = ({ color }) => {
  const animatedProps = useAnimatedProps(() => ({ fill: withTiming(color) }), [color])
  return (
    <Svg width={20} height={22} viewBox="0 0 20 22">
      <AnimatedPath d={SEND_ARROW} animatedProps={animatedProps} />
    </Svg>
  )
}
