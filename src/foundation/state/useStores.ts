import type { RootStoreInstance } from '@/shell/composition/stores'

let root: RootStoreInstance | undefined

/** Called by the composition, so that lower layers reach the root store without importing the features. */
export const setRootStore = (store: RootStoreInstance | undefined) => {
  root = store
}

/** The root store, for code that is neither a component nor part of the state tree. */
export function currentRootStore(): RootStoreInstance {
  if (!root) throw new Error('The root state tree does not exist yet: render below RootStoreProvider')
  return root
}

/** The root state tree, in any component below `RootStoreProvider`. */
export const useStores = currentRootStore
