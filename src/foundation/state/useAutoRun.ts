import { autorun } from 'mobx'
import { type DependencyList, useEffect } from 'react'

/** A MobX autorun that runs while the component is mounted and restarts when a dependency changes. */
export function useAutoRun(effect: () => void, dependencies: DependencyList = []) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when the autorun restarts
  useEffect(() => autorun(effect), dependencies)
}
