import { Platform } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** The bottom space of sheet and form footers. */
export function useFooterSpace() {
  const { bottom } = useSafeAreaInsets()
  return {
    paddingBottom: Platform.select({ ios: Math.min(bottom, 20) + 10, default: Math.max(bottom, 10) + 10 }),
  }
}
