import { memo } from 'react'
import { View } from 'react-native'
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
} from 'react-native-reanimated'
import { emojiPose, FOCUS_SPRING, namePose, type StripId, shiftOf } from '../emojiPanel'
import { panelStyles } from '../panelStyles'
import { EmojiAnimated } from './EmojiAnimated'
import { EmojiName } from './EmojiName'

type Props = { emoji: StripId; index: number; indexFocused: SharedValue<number | null> }

/**
 * One emoji of the panel. Under the finger it grows and shows its name. It moves aside for a focused
 * neighbour.
 */
export const EmojiItemHandler = memo(function EmojiItemHandler({ emoji, index, indexFocused }: Props) {
  const progress = useDerivedValue(() => withSpring(Number(indexFocused.value === index), FOCUS_SPRING))
  const shift = useDerivedValue(() => withSpring(shiftOf(index, indexFocused.value), FOCUS_SPRING))

  const faceStyle = useAnimatedStyle(() => {
    const { scale, y } = emojiPose(progress.value)
    return { transform: [{ scale }, { translateX: shift.value }, { translateY: y }] }
  })
  const nameStyle = useAnimatedStyle(() => {
    const { scale, y, opacity } = namePose(progress.value)
    return { opacity, transform: [{ scale }, { translateY: y }] }
  })

  return (
    <View style={panelStyles.item}>
      <Animated.View style={[panelStyles.nameBox, nameStyle]}>
        <EmojiName emoji={emoji} />
      </Animated.View>
      <Animated.View style={faceStyle}>
        <EmojiAnimated id={emoji} />
      </Animated.View>
    </View>
  )
})
