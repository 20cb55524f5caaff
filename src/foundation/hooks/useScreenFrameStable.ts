import { CardAnimationContext } from '@react-navigation/stack'
import { useContext, useEffect, useState } from 'react'

// `event` is `any`, because the general navigation type does not include the stack's own events.
type ScreenNavigation = { addListener(event: any, listener: () => void): () => void }

/** False until the screen's entry transition has ended: heavy content waits for it. */
export function useScreenFrameStable(navigation: ScreenNavigation): boolean {
  const card = useContext(CardAnimationContext)
  const [isStable, setIsStable] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: one listener for the life of the screen
  useEffect(() => {
    // A lazily loaded screen may mount after `transitionEnd`.
    const progress = card?.current.progress as unknown as { __getValue(): number } | undefined
    if (progress?.__getValue() === 1) setIsStable(true)
    return navigation.addListener('transitionEnd', () => setIsStable(true))
  }, [])
  return isStable
}
