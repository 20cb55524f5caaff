import { useLayoutEffect } from 'react'
import { useStores } from '@/foundation/state/useStores'

/** Reads the person's HR record when a screen opens; the store holds what came of it. */
export function useHrRecord() {
  const { userStore, hrProfileStore } = useStores()
  useLayoutEffect(() => {
    const code = userStore.profile?.code
    if (code) void hrProfileStore.fetchHrProfile(code)
  }, [userStore, hrProfileStore])
}
