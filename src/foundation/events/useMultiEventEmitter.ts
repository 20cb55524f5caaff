import { type DependencyList, useEffect } from 'react'
import type { AppEvents, EventName } from './appEvents'
import { MyEventEmitter } from './MyEventEmitter'

type Delivery<Name extends EventName> = { [Each in Name]: { event: Each; data: AppEvents[Each] } }[Name]

/**
 * One listener for several events. The subscription keeps the listener of the render that created it, so
 * `dependencies` must list every value that the listener reads.
 */
export function useMultiEventEmitter<Name extends EventName>(
  names: Name[],
  listener: (delivery: Delivery<Name>) => void,
  dependencies: DependencyList = [],
) {
  useEffect(() => {
    const subscriptions = names.map((event) =>
      MyEventEmitter.addListener(event, (data) => listener({ event, data } as Delivery<Name>)),
    )
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when to subscribe again
  }, dependencies)
}
