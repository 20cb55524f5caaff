import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import type { RisingView as RisingViewType } from './rising'

const motion = [
  { opacity: 0, transform: 'translateY(12px)' },
  { opacity: 1, transform: 'none' },
]

export const RisingView: RisingViewType = ({ children }) => {
  const view = useRef<View>(null)
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement
    element.animate(motion, { duration: 200, easing: 'ease-out' })
  }, [])
  return <View ref={view}>{children}</View>
}
