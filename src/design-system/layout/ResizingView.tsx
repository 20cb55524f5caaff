import { useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import type { ResizingView as ResizingViewType } from './resizing'

export const ResizingView: ResizingViewType = ({ shown, duration = 250, children }) => {
  const view = useRef<View>(null)
  const last = useRef({ shown, height: 0 })

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement
    const before = last.current
    const height = element.offsetHeight
    if (before.shown !== shown && before.height !== height) {
      const clip = { overflow: 'hidden' }
      element.animate(
        [
          { ...clip, height: `${before.height}px` },
          { ...clip, height: `${height}px` },
        ],
        { duration, easing: 'ease-in-out' },
      )
    }
    last.current = { shown, height }
  })

  return <View ref={view}>{children}</View>
}
