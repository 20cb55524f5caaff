import { type DependencyList, useEffect } from 'react'
import { onBackPress } from '@/platform/back-button'

/**
 * Hears the back button while the screen is mounted. The callback returns false to keep the screen and true to let
 * the press pass on, the other way round than the platform's own listeners.
 */
export function useBackHandler(callback: () => boolean, dependencies: DependencyList = []) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to register anew
  useEffect(() => onBackPress(() => !callback()), dependencies)
}
