import type { NavigationState } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { load, save } from '@/foundation/storage/appStorage'

const NAVIGATION_STATE_KEY = '@NAVIGATION_STATE'

/** True: the app always starts on the default routes and ignores the saved navigation state. */
export const navigationRestoredDefaultState = true

export function useNavigationPersistence() {
  const [isRestored, setIsRestored] = useState(navigationRestoredDefaultState)
  const [initialNavigationState, setInitialNavigationState] = useState<NavigationState>()
  const isMounted = useRef(false)

  const onNavigationStateChange = useCallback((state: NavigationState | undefined) => {
    save(NAVIGATION_STATE_KEY, state).catch(() => {})
  }, [])

  const restoreState = useCallback(async () => {
    const state = await load<NavigationState>(NAVIGATION_STATE_KEY)
    if (!isMounted.current) return
    if (state) setInitialNavigationState(state)
    setIsRestored(true)
  }, [])

  useEffect(() => {
    isMounted.current = true
    if (!isRestored) restoreState()
    return () => {
      isMounted.current = false
    }
  }, [isRestored, restoreState])

  return { onNavigationStateChange, restoreState, isRestored, initialNavigationState }
}
