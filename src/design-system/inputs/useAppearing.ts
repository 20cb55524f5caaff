import { useEffect, useState } from 'react'

/**
 * Returns false until the control has been painted once. So a control that is on from the start animates to
 * that state, since a transition needs a state to start from.
 */
export function useAppearing(isOn: boolean) {
  const [isSeen, setIsSeen] = useState(!isOn)
  useEffect(() => {
    if (isSeen) return
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => setIsSeen(true))
    })
    return () => cancelAnimationFrame(frame)
  }, [isSeen])
  return isSeen && isOn
}
