import type { DependencyList } from 'react'
import type { AppEvents, EventName } from './appEvents'
import { useMultiEventEmitter } from './useMultiEventEmitter'

/** Hears an app event while the screen is mounted; the listener gets the payload itself. */
export function useEventEmitter<Name extends EventName>(
  name: Name,
  listener: (payload: AppEvents[Name]) => void,
  dependencies: DependencyList = [],
) {
  useMultiEventEmitter([name], ({ data }) => listener(data as AppEvents[Name]), dependencies)
}
