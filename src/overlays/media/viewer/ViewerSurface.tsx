import { useEffect, useLayoutEffect, useMemo, useRef } from 'react'
import { View } from 'react-native'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { createPointerSurface } from './pointerSurface'
import { layers } from './surfaceStyles'
import type { ViewerSurface as ViewerSurfaceType } from './types'

const elementOf = (view: View | null) => view as unknown as HTMLElement

/** Moves the pages without the gesture and animation libraries that phones need. */
export const ViewerSurface: ViewerSurfaceType = (props) => {
  const { count, initIndex, isClosing, renderPage } = props
  const root = useRef<View>(null)
  const background = useRef<View>(null)
  const strip = useRef<View>(null)
  const controls = useRef<View>(null)
  const latest = useRef(props)
  latest.current = props

  const pages = useMemo(() => Array.from({ length: count }, (_, index) => index), [count])

  useEffect(() => {
    const surface = createPointerSurface(
      {
        root: elementOf(root.current),
        background: elementOf(background.current),
        strip: elementOf(strip.current),
        controls: elementOf(controls.current),
      },
      () => latest.current,
      initIndex,
    )
    return surface.remove
  }, [initIndex])

  useLayoutEffect(() => {
    const fade = elementOf(root.current).animate(
      [{ opacity: isClosing ? 1 : 0 }, { opacity: isClosing ? 0 : 1 }],
      {
        duration: 180,
        easing: 'ease-out',
        fill: 'forwards',
      },
    )
    if (isClosing) fade.onfinish = () => latest.current.onClosed()
    return () => {
      fade.onfinish = null
    }
  }, [isClosing])

  return (
    <View ref={root} style={layers.root}>
      <View ref={background} style={layers.background} />
      <View ref={strip} style={layers.fill}>
        {pages.map((index) => (
          <View key={index} style={[layers.page, { left: index * deviceWidth }]}>
            {renderPage(index)}
          </View>
        ))}
      </View>
      <View ref={controls} style={layers.controls} pointerEvents="box-none">
        {props.controls}
      </View>
    </View>
  )
}
