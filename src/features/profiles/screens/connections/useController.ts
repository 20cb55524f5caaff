import { observable, runInAction } from 'mobx'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { connectPerson } from '../../model/connectPerson'

/** The text that both lists are searched by. */
export const initConnectionListState = () => observable({ textSearchDebouncing: '' })

/** What the connections screen and its lists share. */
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
