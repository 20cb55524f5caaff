import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { retryOf } from '@/foundation/state/Load'
import { useStores } from '@/foundation/state/useStores'

type Options = {
  /** Others change it too: such a page begins with the latest, behind what is known. */
  startsFresh?: boolean
  /** What else the screen has nothing to say without; it asks for that itself. */
  needs?: 'projectFolders' | 'projectMemory'
}

/**
 * The project of a screen, as far as the store holds it. The store knows one open project: a screen that is uncovered
 * asks for its own again when another one was opened above it. For observers.
 */
export function useOpenProject(id: string, { startsFresh = false, needs }: Options = {}) {
  const { aiChatbotStore: store } = useStores()
  const last = useRef<string>(undefined)

  useFocusEffect(
    useCallback(() => {
      const isFirst = startsFresh && last.current !== id
      last.current = id
      const { isHad, isAsking } = store.loads.project
      const isKnown = store.openProjectId === id && (isHad || isAsking)
      if (isFirst || !isKnown) void store.loadProjectDetail(id)
    }, [store, id, startsFresh]),
  )

  const isOpen = store.openProjectId === id
  const { loads } = store
  const needed = isOpen ? [loads.project, ...(needs ? [loads[needs]] : [])] : []
  const isGone = needed.some((load) => load.isGone)
  const isFailed = !isGone && needed.some((load) => load.isFailed && !load.isHad)
  const detail = isOpen && !isGone ? store.projectDetail : undefined
  return {
    store,
    isOpen,
    detail,
    visibility: store.projectVisibility,
    capacity: store.projectDocumentsCapacity,
    /** Without the owner. */
    memberCount: store.projectMembers.filter(({ role }) => role !== 'OWNER').length,
    isViewer: detail?.role === 'VIEWER',
    /** What has become of it, for `ProjectContent`. */
    state: {
      isGone,
      isFailed,
      isWaiting: !isGone && !isFailed && !(detail && needed.every(({ isHad }) => isHad)),
      // One tap is enough for all that was lost with it.
      retry: retryOf(
        ...needed,
        ...(needs ? [] : [loads.projectConversations]),
        ...(needs === 'projectMemory' ? [loads.projectMemoryVersions] : []),
      ),
    },
  }
}

export type ProjectState = ReturnType<typeof useOpenProject>['state']
