import { NavigationContext } from '@react-navigation/native'
import { type DependencyList, useContext, useEffect } from 'react'
import { onBackPress } from '@/platform/back-button'

/**
 * Hears the back button while the screen is mounted and in front. The callback returns false to keep the screen and
 * true to let the press pass on, the other way round than the platform's own listeners.
 */
export function useBackHandler(callback: () => boolean, dependencies: DependencyList = []) {
  // Overlays lie outside all screens.
  const navigation = useContext(NavigationContext)
  const isCovered = () => navigation?.isFocused() === false
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to register anew
  useEffect(() => onBackPress(() => !isCovered() && !callback()), dependencies)
}
