import type { DependencyList } from 'react'
import { useMultiEventEmitter } from './useMultiEventEmitter'

/** Hears an app event while the screen is mounted; the listener gets the payload itself. */
export function useEventEmitter(
  name: string,
  listener: (payload?: any) => void,
  dependencies: DependencyList = [],
) {
  useMultiEventEmitter([name], ({ data }) => listener(data), dependencies)
}
