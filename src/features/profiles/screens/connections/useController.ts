import { observable, runInAction } from 'mobx'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { connectPerson } from '../../model/connectPerson'

/** The search text of both lists. */
export const initConnectionListState = () => observable({ textSearchDebouncing: '' })

/** The state and action that the connections screen and its lists share. */
export function useController() {
  const state = useLocalStateContext<ReturnType<typeof initConnectionListState>>()
  return {
    state,
    changeTextDebouncing: (text: string) =>
      runInAction(() => {
        state.textSearchDebouncing = text
      }),
    connectUser: connectPerson,
  }
}
