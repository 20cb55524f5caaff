import { NavigationContext } from '@react-navigation/native'
import { type ComponentType, useCallback, useContext, useSyncExternalStore } from 'react'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { Gradient } from './Gradient'
import { MotionView } from './MotionView'
import { type SkeletonBandProps, sweep } from './skeletonSweep'

/** Like `useIsFocused`, which throws in sheets because they are rendered outside of the navigator. */
function useIsInFront() {
  const navigation = useContext(NavigationContext)
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)]
      return () => {
        for (const stop of stops) stop?.()
      }
    },
    [navigation],
  )
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}

/** Pauses while its screen is hidden, because phones also run the animations of hidden screens. */
export const SkeletonBand: ComponentType<SkeletonBandProps> = ({ colors, travel, duration, isPaused }) => {
  const isInFront = useIsInFront()
  return (
    <MotionView
      motion={sweep(travel, duration)}
      isPaused={isPaused || !isInFront}
      waitsForInteractions
      style={absoluteFill}
    >
      <Gradient colors={colors} />
    </MotionView>
  )
}
