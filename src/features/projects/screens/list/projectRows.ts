import type { ProjectSummary } from '@/features/assistant'

type Held = {
  projects: readonly ProjectSummary[]
  pinnedProjects: readonly ProjectSummary[]
  /** The search text, trimmed. */
  search: string
  /** While loading, `projects` may still be the results of an earlier search. */
  isLoading: boolean
}

/**
 * All projects, pinned ones first. The pinned ones have their own list, which is filtered here by name. The
 * server's search matches more, such as names without accents: a pinned project that only the server finds is
 * listed among the others.
 */
export function allProjectRows({ projects, pinnedProjects, search, isLoading }: Held): ProjectSummary[] {
  const wanted = search.toLowerCase()
  const pinned = pinnedProjects.filter(({ name }) => name.toLowerCase().includes(wanted))
  const shown = new Set((isLoading ? pinnedProjects : pinned).map(({ id }) => id))
  return [...pinned, ...projects.filter(({ id }) => !shown.has(id))]
}
