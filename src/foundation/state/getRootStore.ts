import { getRoot, type IAnyStateTreeNode } from 'mobx-state-tree'
import type { RootStoreInstance } from '@/shell/composition/stores'

/** The root of the tree that holds this store or model: the way from one store to its siblings. */
export const getRootStore = (node: IAnyStateTreeNode): RootStoreInstance => getRoot<any>(node)
