import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { retryOf } from '@/foundation/state/Load'
import { useStores } from '@/foundation/state/useStores'

type Options = {
  /**
   * Refetches the project when the screen opens, because others change it, too. Cached data shows meanwhile.
   */
  startsFresh?: boolean
  /** Further data that must have loaded before the content shows. The screen loads it itself. */
  needs?: 'projectFolders' | 'projectMemory'
}

/**
 * The project of a screen. The store holds only one open project, so on focus the screen loads its own again
 * if another one was opened meanwhile. Must be called in an observer component.
 */
export function useOpenProject(id: string, { startsFresh = false, needs }: Options = {}) {
  const { aiChatbotStore: store } = useStores()
  const last = useRef<string>(undefined)

  useFocusEffect(
    useCallback(() => {
      const isFirst = startsFresh && last.current !== id
      last.current = id
      const { isLoaded, isAsking } = store.loads.project
      const isKnown = store.openProjectId === id && (isLoaded || isAsking)
      if (isFirst || !isKnown) void store.loadProjectDetail(id)
    }, [store, id, startsFresh]),
  )

  const isOpen = store.openProjectId === id
  const { loads } = store
  const needed = isOpen ? [loads.project, ...(needs ? [loads[needs]] : [])] : []
  const isGone = needed.some((load) => load.isGone)
  const isFailed = !isGone && needed.some((load) => load.isFailed && !load.isLoaded)
  const detail = isOpen && !isGone ? store.projectDetail : undefined
  return {
    store,
    isOpen,
    detail,
    visibility: store.projectVisibility,
    capacity: store.projectDocumentsCapacity,
    /** Excludes the owner. */
    memberCount: store.projectMembers.filter(({ role }) => role !== 'OWNER').length,
    isViewer: detail?.role === 'VIEWER',
    /** The loading state, for `ProjectContent`. */
    state: {
      isGone,
      isFailed,
      isWaiting: !isGone && !isFailed && !(detail && needed.every(({ isLoaded }) => isLoaded)),
      // One retry repeats all failed requests of the screen.
      retry: retryOf(
        ...needed,
        ...(needs ? [] : [loads.projectConversations]),
        ...(needs === 'projectMemory' ? [loads.projectMemoryVersions] : []),
      ),
    },
  }
}

export type ProjectState = ReturnType<typeof useOpenProject>['state']
