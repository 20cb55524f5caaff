import { observable, runInAction } from 'mobx'
import { useMemo } from 'react'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { connectPerson } from '../../model/connectPerson'

export const initUserWallState = () =>
  observable({
    /** The user may react to the posts and comment on them. While undefined, the route parameter applies. */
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

    /** Enables reactions and comments at once, and disables them again if the request fails. */
    async onRequestConnect(userId: string, displayName = '') {
      updateIsConnect(true)
      const isDone = await connectPerson({ userId, displayName }, true)
      if (!isDone) updateIsConnect(false)
      return isDone
    },
  }
}

/** State and actions of the wall that contains the calling component. */
export function useController() {
  const state = useLocalStateContext<WallState>()
  return useMemo(() => createController(state), [state])
}
