import { observable, runInAction } from 'mobx'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { connectPerson } from '../../model/connectPerson'

/** The state and actions that the connections screen and its lists share. */
export function initConnectionListState() {
  /** The search text of both lists. */
  const state = observable({ textSearchDebouncing: '' })
  return {
    state,
    changeTextDebouncing: (text: string) =>
      runInAction(() => {
        state.textSearchDebouncing = text
      }),
    connectUser: connectPerson,
  }
}

export const useController = () => useLocalStateContext<ReturnType<typeof initConnectionListState>>()
