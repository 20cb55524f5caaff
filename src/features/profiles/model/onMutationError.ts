import { reaction } from 'mobx'
import { addDisposer, type IAnyStateTreeNode } from 'mobx-state-tree'

/** Calls `act` when a mutation fails, which `onMutate` does not report, until the store is destroyed. */
export function onMutationError(store: IAnyStateTreeNode, mutations: { error: unknown }[], act: () => void) {
  for (const mutation of mutations) {
    const stop = reaction(
      () => mutation.error,
      (error) => error && act(),
    )
    addDisposer(store, stop)
  }
}
