import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { useStores } from '@/foundation/state/useStores'

/**
 * The project of a screen, as the assistant's store holds it: the store holds one project, and another screen may have
 * opened another one since. Without `detail` nothing else in the store is about this project. For observers.
 */
export function useHeldProject(id: string) {
  const { aiChatbotStore: store } = useStores()
  const isFocused = useIsFocused()
  const [isFailed, setIsFailed] = useState(false)
  const detail = store.projectDetail?.id === id ? store.projectDetail : undefined

  const load = useCallback(async () => {
    setIsFailed(false)
    await store.loadProjectDetail(id)
    setIsFailed(store.openProjectId === id && !store.projectDetail)
  }, [store, id])
  useEffect(() => {
    if (isFocused && store.projectDetail?.id !== id) void load()
  }, [isFocused, store, id, load])

  return { store, detail, isFailed: isFailed && !detail, isWaiting: !isFailed && !detail, retry: load }
}
