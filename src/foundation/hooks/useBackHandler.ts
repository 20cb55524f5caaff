import { NavigationContext } from '@react-navigation/native'
import { type DependencyList, useContext, useEffect } from 'react'
import { onBackPress } from '@/platform/back-button'

/**
 * Handles the back button while the screen is mounted and focused. The callback returns false to stay on the
 * screen and true to let the press through, the opposite of React Native's `BackHandler`.
 */
export function useBackHandler(callback: () => boolean, dependencies: DependencyList = []) {
  // Undefined in overlays, which are rendered outside of all screens.
  const navigation = useContext(NavigationContext)
  const isCovered = () => navigation?.isFocused() === false
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when to subscribe again
  useEffect(() => onBackPress(() => !isCovered() && !callback()), dependencies)
}
