import { observable, runInAction } from 'mobx'
import { useMemo } from 'react'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { connectPerson } from '../../model/connectPerson'

export const initUserWallState = () =>
  observable({
    /** The reader may react to the posts and comment on them. Until it is set, the route's word counts. */
    isConnected: undefined as boolean | undefined,
    /** A post for this wall is being published. */
    isCreatingFeed: false,
  })

type WallState = ReturnType<typeof initUserWallState>

function createController(state: WallState) {
  const set = (field: keyof WallState) => (value: boolean) =>
    runInAction(() => {
      state[field] = value
    })
  const updateIsConnect = set('isConnected')
  return {
    state,
    updateIsConnect,
    updateIsCreatingFeed: set('isCreatingFeed'),

    /** The posts can be used at once; a refusal takes that back. */
    async onRequestConnect(userId: string, displayName = '') {
      updateIsConnect(true)
      const isDone = await connectPerson({ userId, displayName }, true)
      if (!isDone) updateIsConnect(false)
      return isDone
    },
  }
}

/** State and operations of the wall that holds the caller. */
export function useController() {
  const state = useLocalStateContext<WallState>()
  return useMemo(() => createController(state), [state])
}
