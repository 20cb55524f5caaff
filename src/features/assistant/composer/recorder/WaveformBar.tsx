import { useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { Colors } from '@/design-system/theme/tokens'
import { barStyle, drawBarMotion, MIN_HEIGHT } from './barMotion'

/** Uses the Web Animations API. */
export function WaveformBar({ index }: { index: number }) {
  const view = useRef<View>(null)
  const [motion] = useState(() => drawBarMotion(index))
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement
    const animation = element.animate([{ height: `${MIN_HEIGHT}px` }, { height: `${motion.height}px` }], {
      duration: motion.duration,
      delay: motion.delay,
      easing: 'ease-in-out',
      direction: 'alternate',
      iterations: Number.POSITIVE_INFINITY,
    })
    return () => animation.cancel()
  }, [motion])
  return <View ref={view} style={[barStyle, { backgroundColor: Colors.text }]} />
}
