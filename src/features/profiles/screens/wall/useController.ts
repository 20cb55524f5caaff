import { observable, runInAction } from 'mobx'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { connectPerson } from '../../model/connectPerson'

/** State and actions of a user's wall. */
export function initUserWallState() {
  const state = observable({
    /** The user may react to the posts and comment on them. While undefined, the route parameter applies. */
    isConnected: undefined as boolean | undefined,
    /** A post for this wall is being published. */
    isCreatingFeed: false,
  })
  const set = (field: keyof typeof state) => (value: boolean) =>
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

export const useController = () => useLocalStateContext<ReturnType<typeof initUserWallState>>()
