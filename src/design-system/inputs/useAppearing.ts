import { useEffect, useState } from 'react'

/**
 * Off until the control has been seen once: one that is on when first drawn then moves there before the eyes,
 * since a transition needs a state to start from.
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
