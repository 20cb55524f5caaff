import { useLayoutEffect, useRef, useState } from 'react'
import { AppState } from 'react-native'

/**
 * The system ends the process of a web page to free memory, mostly while the app is in the background. Its web
 * view stays empty, and Android forbids any further use of it. So the caller must unmount the web view while
 * `isGone`, and then mount a new one.
 *
 * A page restarts by itself only once until the app returns to the foreground again. Otherwise a page that
 * needs too much memory would restart forever.
 */
export function usePageProcess() {
  const [isGone, setIsGone] = useState(false)
  const hasRestarted = useRef(false)
  useLayoutEffect(() => {
    const restart = () => {
      hasRestarted.current = isGone
      // Otherwise a return to the foreground could undo an end of the process that is not rendered yet.
      if (isGone) setIsGone(false)
    }
    if (isGone && !hasRestarted.current && AppState.currentState === 'active') restart()
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') restart()
    })
    return () => returns.remove()
  }, [isGone])

  const end = () => setIsGone(true)
  return {
    isGone,
    restart: () => setIsGone(false),
    /** Props for the web view. */
    processEvents: { onContentProcessDidTerminate: end, onRenderProcessGone: end },
  }
}
