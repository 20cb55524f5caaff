import { addMiddleware } from 'mobx-state-tree'
import { useEffect, useRef, useState } from 'react'
import { log } from '@/foundation/helpers/log'
import { setupRootStore } from './persistence'
import { useStores } from './useStores'

/** Restores the persisted stores. Render nothing that reads a store before `rehydrated` is true. */
export function useInitialRootStore(onRehydrated?: () => void) {
  const rootStore = useStores()
  const [rehydrated, setRehydrated] = useState(false)
  const callback = useRef(onRehydrated)

  useEffect(() => {
    let isMounted = true
    let unsubscribe: (() => void) | undefined
    void setupRootStore(rootStore).then((result) => {
      if (!isMounted) return result.unsubscribe()
      unsubscribe = result.unsubscribe
      setRehydrated(true)
      callback.current?.()
    })
    const removeMiddleware = addMiddleware(rootStore, (call, next) => {
      if (call.type === 'flow_resume_error') {
        log.red(`Action ${call.name} called with a throw error!`)
      }
      next(call)
    })
    return () => {
      isMounted = false
      removeMiddleware()
      unsubscribe?.()
    }
  }, [rootStore])

  return { rootStore, rehydrated }
}
