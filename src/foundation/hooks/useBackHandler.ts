import { type DependencyList, useEffect } from 'react'
import { BackHandler } from 'react-native'
import { device } from '@/platform/device'

/**
 * Hears the hardware back button while the screen is mounted. The callback returns false to keep the screen
 * and true to let the press pass on, the other way round than the platform's own listeners.
 */
export function useBackHandler(callback: () => boolean, dependencies: DependencyList = []) {
  useEffect(() => {
    if (device.os === 'web') return // no such button, and the browser's own belongs to the navigator
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => !callback())
    return () => subscription.remove()
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to register anew
  }, dependencies)
}
