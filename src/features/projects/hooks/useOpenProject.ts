import { useCallback, useRef, useState } from 'react'
import { useStores } from '@/foundation/state/useStores'
import { useWhenInFront } from './useWhenInFront'

/**
 * The project of a screen, as far as the store holds it. The store knows one open project: a screen that is uncovered
 * asks for its own again when another one was opened above it.
 */
export function useOpenProject(id: string, { startsFresh = false } = {}) {
  const { aiChatbotStore: store } = useStores()
  const [askedFor, setAskedFor] = useState<string>()
  const last = useRef<string>(undefined)

  useWhenInFront(
    useCallback(() => {
      // Others change it too: such a page begins with the latest, behind what is known.
      const isFirst = startsFresh && last.current !== id
      last.current = id
      setAskedFor(id)
      const isUnderway = store.openProjectId === id && store.isLoadingProjectDetail
      if (isFirst || (store.projectDetail?.id !== id && !isUnderway)) void store.loadProjectDetail(id)
    }, [store, id, startsFresh]),
  )

  const isOpen = store.openProjectId === id
  const detail = isOpen && store.projectDetail?.id === id ? store.projectDetail : undefined
  return {
    detail,
    isOpen,
    isLoading: askedFor !== id || (isOpen && store.isLoadingProjectDetail),
    visibility: isOpen ? store.projectVisibility : undefined,
    capacity: isOpen ? store.projectDocumentsCapacity : undefined,
    /** Without the owner. */
    memberCount: isOpen ? store.projectMembers.filter(({ role }) => role !== 'OWNER').length : 0,
    /** Not before that is known. */
    isViewer: detail?.role === 'VIEWER',
  }
}
