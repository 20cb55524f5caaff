import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

const subscribe = (onChange: () => void) => {
  const returns = AppState.addEventListener('change', (state) => state === 'active' && onChange())
  return () => returns.remove()
}
const minute = () => Math.floor(Date.now() / 60_000)

/** Re-renders the component when the app returns to the foreground, for texts such as "2 hours ago". */
export const useMinuteOfReturn = () => useSyncExternalStore(subscribe, minute)
