import { Asset } from 'expo-asset'
import { memo, useEffect, useRef } from 'react'
import { images } from '@/design-system/assets/images'
import { runAfterInteractions } from '@/platform/interactions'
import { EMOJI_SIZE, STRIPS, type StripId } from '../emojiPanel'
import { panelStyles } from '../panelStyles'

/** An animated emoji. The image contains all frames in a column and moves on by one frame at a time. */
export const EmojiAnimated = memo(function EmojiAnimated({ id = 'like' }: { id?: StripId }) {
  const strip = useRef<HTMLImageElement>(null)
  const { frames, frameMs } = STRIPS[id]
  const height = frames * EMOJI_SIZE

  useEffect(() => {
    let loop: Animation | undefined
    const waiting = runAfterInteractions(() => {
      loop = strip.current?.animate(
        [{ transform: 'translateY(0)' }, { transform: `translateY(${-height}px)` }],
        {
          duration: frames * frameMs,
          easing: `steps(${frames})`,
          iterations: Number.POSITIVE_INFINITY,
        },
      )
    })
    return () => {
      waiting.cancel()
      loop?.cancel()
    }
  }, [frames, frameMs, height])

  return (
    <div style={panelStyles.strip}>
      <img ref={strip} src={Asset.fromModule(images[id]).uri} alt="" width={EMOJI_SIZE} height={height} />
    </div>
  )
})
