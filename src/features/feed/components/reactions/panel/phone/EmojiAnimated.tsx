import { Image } from 'expo-image'
import { memo, useEffect } from 'react'
import { View } from 'react-native'
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { images } from '@/design-system/assets/images'
import { runAfterInteractions } from '@/platform/interactions'
import { EMOJI_SIZE, STRIPS, type StripId } from '../emojiPanel'
import { panelStyles } from '../panelStyles'

/** An animated emoji. The image contains all frames in a column and moves on by one frame at a time. */
export const EmojiAnimated = memo(function EmojiAnimated({ id = 'like' }: { id?: StripId }) {
  const frame = useSharedValue(0)
  const { frames, frameMs } = STRIPS[id]

  useEffect(() => {
    const jump = (to: number) => withDelay(frameMs, withTiming(to, { duration: 0 }))
    const { cancel } = runAfterInteractions(() => {
      const steps = Array.from({ length: frames }, (_, next) => jump(next))
      frame.value = withRepeat(withSequence(...steps), -1, false)
    })
    return () => {
      cancel()
      cancelAnimation(frame)
    }
  }, [frame, frames, frameMs])

  const style = useAnimatedStyle(() => ({ transform: [{ translateY: -frame.value * EMOJI_SIZE }] }))
  return (
    <View style={panelStyles.strip}>
      <Animated.View style={[{ width: EMOJI_SIZE, height: frames * EMOJI_SIZE }, style]}>
        <Image source={images[id]} contentFit="fill" cachePolicy="memory-disk" style={FILL} />
      </Animated.View>
    </View>
  )
})

const FILL = { flex: 1 }
