import { useCallback, useEffect, useRef, useState } from 'react'
import type { LayoutChangeEvent, View } from 'react-native'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useScrollEndReached } from './useScrollEndReached'

const SETTLED_MS = 100
const READ_MS = 1500
const LONGEST_MS = 2500
/** How much of the text, in points, the footer may cover while the end still counts as visible. */
const COVERED = 20

const placeOf = (view: View | null) =>
  new Promise<{ y: number; height: number }>((resolve) => {
    view?.measureInWindow((_x, y, _width, height) => height > 0 && resolve({ y, height }))
  })

/** Shows the Agree button once the user has reached the end of the text, or after a delay. */
export function useAgreeReveal() {
  const [isShown, setIsShown] = useState(false)
  const [footerHeight, setFooterHeight] = useState(0)
  const scroll = useRef<View>(null)
  const footer = useRef<View>(null)
  const spacer = useRef(0)
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined)
  const reading = useRef<ReturnType<typeof setTimeout>>(undefined)

  const showAgreeUI = useCallback(() => setIsShown(true), [])
  const showAgreeWithDelayUI = useCallback(
    (timeout: number) => {
      clearTimeout(reading.current)
      reading.current = setTimeout(showAgreeUI, timeout)
    },
    [showAgreeUI],
  )
  const { handleScroll, handleLayout } = useScrollEndReached(showAgreeUI)

  useEffect(() => {
    const latest = setTimeout(showAgreeUI, LONGEST_MS)
    return () => {
      for (const timer of [latest, settling.current, reading.current]) clearTimeout(timer)
    }
  }, [showAgreeUI])

  const handleContentSizeChange = useCallback(
    (_width: number, height: number) => {
      clearTimeout(settling.current)
      settling.current = setTimeout(async () => {
        const [view, bar] = await Promise.all([placeOf(scroll.current), placeOf(footer.current)])
        const end = view.y + height - spacer.current
        if (end <= bar.y + COVERED) showAgreeUI()
        else if (end <= deviceHeight) showAgreeWithDelayUI(READ_MS)
      }, SETTLED_MS)
    },
    [showAgreeUI, showAgreeWithDelayUI],
  )
  const handleFooterLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    spacer.current = nativeEvent.layout.height
    setFooterHeight(nativeEvent.layout.height)
  }, [])

  return {
    isShown,
    /** Height of the spacer at the end of the text, which lets the text scroll above the footer. */
    footerHeight,
    scroll,
    footer,
    handleFooterLayout,
    scrollEvents: {
      onScroll: handleScroll,
      onLayout: handleLayout,
      onContentSizeChange: handleContentSizeChange,
      scrollEventThrottle: 50,
    },
  }
}
