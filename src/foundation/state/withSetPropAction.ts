import type { IStateTreeNode, SnapshotIn } from 'mobx-state-tree'

type Fields<T> = T extends IStateTreeNode<infer Type> ? SnapshotIn<Type> & T : T

/** Adds `setProp(name, value)`: one setter for every property of a store. */
export const withSetPropAction = <T extends IStateTreeNode>(self: T) => ({
  setProp<K extends keyof Fields<T> & keyof T>(name: K, value: Fields<T>[K] | T[K]) {
    self[name] = value as T[K]
  },
})
