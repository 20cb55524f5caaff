import { type IReactionOptions, reaction } from 'mobx'
import { type DependencyList, useEffect } from 'react'

/** A MobX reaction that runs while the component is mounted and restarts when a dependency changes. */
export function useReaction<Value>(
  expression: () => Value,
  effect: (value: Value, previous: Value | undefined) => void,
  options?: IReactionOptions<Value, boolean>,
  dependencies: DependencyList = [],
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when the reaction restarts
  useEffect(() => reaction(expression, effect, options), dependencies)
}
