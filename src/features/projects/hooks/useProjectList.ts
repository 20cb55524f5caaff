import { when } from 'mobx'
import { useCallback, useEffect, useState } from 'react'
import isEqual from 'react-fast-compare'
import type { ProjectListFilter, ProjectSummary } from '@/features/assistant'
import { retryOf } from '@/foundation/state/Load'
import { useStores } from '@/foundation/state/useStores'

const NONE: readonly ProjectSummary[] = []

/**
 * Loads the first page of projects whenever `filter` changes, and on `reload`. Must be called in an observer
 * component.
 */
export function useProjectList(filter: ProjectListFilter) {
  const { aiChatbotStore: store } = useStores()
  const [reloads, setReloads] = useState(0)

  // biome-ignore lint/correctness/useExhaustiveDependencies: `reloads` repeats the same request
  useEffect(
    () =>
      // The store loads one page at a time, so this request waits for a pending one.
      when(
        () => !store.isLoadingProjects,
        () => void store.loadProjects(1, filter),
      ),
    [store, filter, reloads],
  )
  useEffect(() => void store.loadPinnedProjectIds(), [store])

  const reload = useCallback(() => setReloads((count) => count + 1), [])
  const loadMore = useCallback(() => {
    if (store.projectsPagination?.hasNextPage) void store.loadProjects(store.projectsPage + 1, filter)
  }, [store, filter])

  const { projects: load, pinnedProjects } = store.loads
  // After a failed request, do not show the results of an earlier filter.
  const isAnswer = !load.error || isEqual(store.projectsFilter, filter)
  return {
    rows: isAnswer ? store.projects : NONE,
    isWaiting: load.isWaiting || load.isAsking,
    isFailed: load.isFailed,
    hasNextPage: store.projectsPagination?.hasNextPage,
    loadMore,
    refresh: retryOf(load, pinnedProjects),
    reload,
  }
}
