import { type DependencyList, useEffect } from 'react'
import { AppState } from 'react-native'

export function useMemoryWarning(callback: () => void, dependencies: DependencyList = []) {
  useEffect(() => {
    const subscription = AppState.addEventListener('memoryWarning', () => callback())
    return () => subscription?.remove() // browsers have no such warning and give no subscription
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to register anew
  }, dependencies)
}
