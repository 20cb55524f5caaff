import type { DependencyList } from 'react'
import type { AppEvents, EventName } from './appEvents'
import { useMultiEventEmitter } from './useMultiEventEmitter'

/** Listens to one app event while the component is mounted. The listener receives the payload. */
export function useEventEmitter<Name extends EventName>(
  name: Name,
  listener: (payload: AppEvents[Name]) => void,
  dependencies: DependencyList = [],
) {
  useMultiEventEmitter([name], ({ data }) => listener(data as AppEvents[Name]), dependencies)
}
