import { useEffect } from 'react'
import { getRootState } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'

/** Clears the project from the store on unmount, unless another project or another screen of it is open. */
export function useCloseProject(id: string, routeKey: string) {
  const { aiChatbotStore: store } = useStores()
  useEffect(
    () => () => {
      const isOpenBelow = getRootState()?.routes.some(
        ({ key, name, params }) =>
          key !== routeKey && name === 'projectDetail' && (params as { id?: string } | undefined)?.id === id,
      )
      if (store.openProjectId === id && !isOpenBelow) store.clearProjectDetail()
    },
    [store, id, routeKey],
  )
}
