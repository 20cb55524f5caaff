import { reaction } from 'mobx'
import { addDisposer, type IAnyStateTreeNode } from 'mobx-state-tree'

/** Success hooks never hear of a call that failed: this does, for as long as the store lives. */
export function onMutationError(store: IAnyStateTreeNode, mutations: { error: unknown }[], act: () => void) {
  for (const mutation of mutations) {
    const stop = reaction(
      () => mutation.error,
      (error) => error && act(),
    )
    addDisposer(store, stop)
  }
}
