import { useEffect, useState } from 'react'

/** Minimum time between two updates of a streamed text. */
const PAUSE_MS = 1000

/** Throttles the updates of a text while it is being streamed. Returns the final text at once. */
export function useThrottledContent(content: string, isDone: boolean) {
  const [shown, setShown] = useState({ content, at: -Infinity })
  useEffect(() => {
    const wait = isDone ? 0 : Math.max(0, shown.at + PAUSE_MS - performance.now())
    if (content === shown.content) return
    const timer = setTimeout(() => setShown({ content, at: performance.now() }), wait)
    return () => clearTimeout(timer)
  }, [content, isDone, shown])
  return isDone ? content : shown.content
}
