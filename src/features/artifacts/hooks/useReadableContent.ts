import { useEffect, useState } from 'react'

/** Nobody reads faster than this. */
const PAUSE_MS = 1000

/** A text that is still being written, as often as somebody can take it in; once it is done, at once. */
export function useReadableContent(content: string, isDone: boolean) {
  const [shown, setShown] = useState({ content, at: 0 })
  useEffect(() => {
    const wait = isDone ? 0 : Math.max(0, shown.at + PAUSE_MS - Date.now())
    if (content === shown.content) return
    const timer = setTimeout(() => setShown({ content, at: Date.now() }), wait)
    return () => clearTimeout(timer)
  }, [content, isDone, shown])
  return isDone ? content : shown.content
}
