import { type DependencyList, useEffect } from 'react'
import { AppState } from 'react-native'

export function useMemoryWarning(callback: () => void, dependencies: DependencyList = []) {
  useEffect(() => {
    const subscription = AppState.addEventListener('memoryWarning', () => callback())
    return () => subscription?.remove() // browsers have no memory warning and return no subscription
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when to subscribe again
  }, dependencies)
}
