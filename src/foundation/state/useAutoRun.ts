import { autorun } from 'mobx'
import { type DependencyList, useEffect } from 'react'

/** A reactive run that lives as long as the component and starts anew when a dependency changes. */
export function useAutoRun(effect: () => void, dependencies: DependencyList = []) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says what restarts the run
  useEffect(() => autorun(effect), dependencies)
}
