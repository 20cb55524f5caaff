import { when } from 'mobx'
import { useCallback, useEffect, useState } from 'react'
import type { ProjectListFilter } from '@/features/assistant'
import { useStores } from '@/foundation/state/useStores'

/** Keeps the store's list at the filter: its first page is asked for with each new one, and when reloaded. */
export function useProjectList(filter: ProjectListFilter) {
  const { aiChatbotStore: store } = useStores()
  const [reloads, setReloads] = useState(0)
  const [hasAsked, setHasAsked] = useState(false)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a reload asks for the same once more
  useEffect(() => {
    setHasAsked(true)
    // The store takes one question at a time: this one follows the page that is still on its way.
    return when(
      () => !store.isLoadingProjects,
      () => void store.loadProjects(1, filter),
    )
  }, [store, filter, reloads])
  useEffect(() => void store.loadPinnedProjectIds(), [store])

  const reload = useCallback(() => setReloads((count) => count + 1), [])
  const loadMore = useCallback(() => {
    if (!store.projectsPagination?.hasNextPage || store.isLoadingProjects || store.failedPages.projects)
      return
    void store.loadProjects((store.projectsPage ?? 1) + 1, filter)
  }, [store, filter])
  const retry = useCallback(
    () => void store.loadProjects(store.failedPages.projects, filter),
    [store, filter],
  )

  return {
    // Before that nobody can say that there is nothing.
    isLoading: store.isLoadingProjects || !hasAsked,
    isFailed: !store.isLoadingProjects && store.failedPages.projects !== undefined,
    reload,
    loadMore,
    retry,
  }
}
