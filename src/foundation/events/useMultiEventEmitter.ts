import { type DependencyList, useEffect } from 'react'
import { MyEventEmitter } from './MyEventEmitter'

/** One listener for several events. It is taken when subscribing: list what it reads as dependencies. */
export function useMultiEventEmitter(
  names: string[],
  listener: (delivery: { event: string; data?: any }) => void,
  dependencies: DependencyList = [],
) {
  useEffect(() => {
    const subscriptions = names.map((event) =>
      MyEventEmitter.addListener(event, (data) => listener({ event, data })),
    )
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when to subscribe anew
  }, dependencies)
}
