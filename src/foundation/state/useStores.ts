import type { RootStoreInstance } from '@/shell/composition/stores'

let root: RootStoreInstance | undefined

/** The composition hands in the one root here, so that nothing below it has to know the features. */
export const setRootStore = (store: RootStoreInstance | undefined) => {
  root = store
}

/** The root for code that is neither a component nor part of the tree. */
export function currentRootStore(): RootStoreInstance {
  if (!root) throw new Error('The root state tree does not exist yet: render below RootStoreProvider')
  return root
}

/** The root state tree, in any component below `RootStoreProvider`. */
export const useStores = currentRootStore
