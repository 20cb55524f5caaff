import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import { type MovingView as MovingViewType, withinParent } from './moving'

const timing = { duration: 250, easing: 'ease-in-out' }

export const MovingView: MovingViewType = ({ children }) => {
  const view = useRef<View>(null)
  const last = useRef<{ left: number; top: number }>(undefined)

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement
    const place = { left: element.offsetLeft, top: element.offsetTop }
    const from = last.current
    last.current = place
    if (!from || (from.left === place.left && from.top === place.top)) return
    const shift = `translate(${from.left - place.left}px, ${from.top - place.top}px)`
    element.animate([{ transform: shift }, { transform: 'none' }], timing)
  })

  return (
    <View ref={view} style={withinParent}>
      {children}
    </View>
  )
}
