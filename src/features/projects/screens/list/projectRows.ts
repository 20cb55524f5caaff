import type { ProjectSummary } from '@/features/assistant'

type Held = {
  projects: readonly ProjectSummary[]
  pinnedProjects: readonly ProjectSummary[]
  /** Texts typed by people, trimmed. */
  search: string
  /** The rows may still be those of an earlier search. */
  isLoading: boolean
}

/**
 * All projects, pinned ones first. These come from their own list, as far as the search fits them. The server may find
 * more than that, such as names without their accents: then a pinned project stands among the others.
 */
export function allProjectRows({ projects, pinnedProjects, search, isLoading }: Held): ProjectSummary[] {
  const wanted = search.toLowerCase()
  const pinned = pinnedProjects.filter(({ name }) => name.toLowerCase().includes(wanted))
  const shown = new Set((isLoading ? pinnedProjects : pinned).map(({ id }) => id))
  return [...pinned, ...projects.filter(({ id }) => !shown.has(id))]
}
