import { type IReactionOptions, reaction } from 'mobx'
import { type DependencyList, useEffect } from 'react'

/** A reaction to the state tree that lives as long as the component, and starts anew when a dependency changes. */
export function useReaction<Value>(
  expression: () => Value,
  effect: (value: Value, previous: Value | undefined) => void,
  options?: IReactionOptions<Value, boolean>,
  dependencies: DependencyList = [],
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what starts it anew
  useEffect(() => reaction(expression, effect, options), dependencies)
}
