import { type ComponentType, useEffect } from 'react'
import { runAfterInteractions } from '@/platform/interactions'
import { moveElement, playInSight } from './browserMotion'
import { type SkeletonBandProps, sweep } from './skeletonSweep'

/**
 * The band is put into the block when it begins to move: most blocks are gone before that, and a screen full of them
 * is drawn in a third of the time.
 */
export const SkeletonBand: ComponentType<SkeletonBandProps> = ({
  block,
  colors,
  travel,
  duration,
  isPaused,
}) => {
  const backgroundImage = `linear-gradient(to right, ${colors.join()})`

  useEffect(() => {
    if (isPaused) return
    let stop = () => {}
    const start = runAfterInteractions(() => {
      const band = document.createElement('div')
      Object.assign(band.style, { position: 'absolute', inset: 0, backgroundImage })
      const place = block.current as unknown as HTMLElement | null
      // The block may have gone a moment before this effect hears of it.
      if (!place) return
      place.replaceChildren(band)
      const animation = moveElement(band, sweep(travel, duration))
      const forget = playInSight(animation, band)
      stop = () => {
        forget()
        animation.pause()
      }
    })
    return () => {
      start.cancel()
      stop()
    }
  }, [block, backgroundImage, travel, duration, isPaused])

  // Another size begins without a band; a block that goes takes its band with it.
  useEffect(() => () => (block.current as unknown as HTMLElement | null)?.replaceChildren(), [block])
  return null
}
