import { type ComponentType, useEffect, useRef } from 'react'
import { runAfterInteractions } from '@/platform/interactions'
import { moveElement, playInSight } from './browserMotion'
import { type SkeletonBandProps, sweep } from './skeletonSweep'

/**
 * A plain `div`, because a loading screen holds dozens of bands. Lies outside its block until the animation
 * starts.
 */
export const SkeletonBand: ComponentType<SkeletonBandProps> = ({ colors, travel, duration, isPaused }) => {
  const band = useRef<HTMLDivElement>(null)
  const sweeping = useRef<Animation>(undefined)

  useEffect(() => {
    if (isPaused) return
    let stop = () => {}
    const start = runAfterInteractions(() => {
      if (!band.current) return
      sweeping.current?.cancel()
      sweeping.current = moveElement(band.current, sweep(travel, duration))
      stop = playInSight(sweeping.current, band.current)
    })
    return () => {
      start.cancel()
      stop()
      sweeping.current?.pause()
    }
  }, [travel, duration, isPaused])

  // Until a repeating animation is cancelled, the browser keeps it in memory with the DOM around its element.
  useEffect(() => () => sweeping.current?.cancel(), [])

  return (
    <div
      ref={band}
      style={{
        position: 'absolute',
        inset: 0,
        backgroundImage: `linear-gradient(to right, ${colors.join()})`,
        transform: `translateX(${-travel}px)`,
      }}
    />
  )
}
