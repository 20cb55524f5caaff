import { getRoot, type IAnyStateTreeNode } from 'mobx-state-tree'
import type { RootStoreInstance } from '@/shell/composition/stores'

/** The root of the state tree that contains this node. A store uses it to reach other stores. */
export const getRootStore = (node: IAnyStateTreeNode): RootStoreInstance => getRoot<any>(node)
