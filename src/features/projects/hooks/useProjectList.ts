import { when } from 'mobx'
import { useCallback, useEffect, useState } from 'react'
import isEqual from 'react-fast-compare'
import type { ProjectListFilter, ProjectSummary } from '@/features/assistant'
import { retryOf } from '@/foundation/state/Load'
import { useStores } from '@/foundation/state/useStores'

const NONE: readonly ProjectSummary[] = []

/**
 * Keeps the store's list at the filter: its first page is asked for with each new one, and when reloaded. For
 * observers.
 */
export function useProjectList(filter: ProjectListFilter) {
  const { aiChatbotStore: store } = useStores()
  const [reloads, setReloads] = useState(0)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a reload asks for the same once more
  useEffect(
    () =>
      // The store takes one question at a time: this one follows the page that is still on its way.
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
  // What was found for an earlier search is no answer to one that could not be made.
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
